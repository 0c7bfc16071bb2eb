import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Body2, Caption3 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { MAX_REVIEW_LENGTH, MAX_TYPED_LENGTH } from './reviewModel';
import type { AnswerEditor } from './useAnswerEditor';

export function AnswerWindow({ editor }: { editor: AnswerEditor }) {
  const { t } = useTranslation();
  const { text, isSending, failure } = editor;
  const fits = text.length > 0 && text.length <= MAX_REVIEW_LENGTH;

  return (
    <CustomModal
      name={t('write_response')}
      modalVisibility={editor.isOpen}
      setModalVisibility={editor.close}
      withCloseButton
    >
      <Content>
        <Field
          multiline
          autoFocus
          value={text}
          onChangeText={editor.setText}
          editable={!isSending}
          maxLength={MAX_TYPED_LENGTH}
          placeholder={t('write_response')}
          testID="review-answer-text"
        />
        <Counter
          $isTooLong={text.length > MAX_REVIEW_LENGTH}
        >{`${text.length}/${MAX_REVIEW_LENGTH}`}</Counter>
        {!!failure && <Failure role="alert">{failure}</Failure>}
        <Action>
          <SimpleButton
            type="primary"
            text={t('send')}
            loading={isSending}
            isActive={fits && !isSending}
            onPress={editor.submit}
            testID="review-answer-send"
          />
        </Action>
      </Content>
    </CustomModal>
  );
}

const Content = styled.View`
  min-height: 200px;
  padding: 0 12px;
`;

const Field = styled(StyledTextInput)`
  height: auto;
  min-height: 100px;
  max-height: 200px;
  margin: 0 4px;
  padding: 8px 8px 25px;
  text-align-vertical: top;
`;

const Counter = styled(Caption3)<{ $isTooLong: boolean }>`
  margin: -21px 14px 12px;
  text-align: right;
  color: ${({ theme, $isTooLong }) => ($isTooLong ? theme.colors.red : theme.colors.labelColor3)};
`;

const Failure = styled(Body2)`
  margin: 0 4px 12px;
  color: ${({ theme }) => theme.colors.red};
`;

const Action = styled.View`
  height: 40px;
`;
