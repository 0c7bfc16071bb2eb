import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { LayoutRectangle, ScrollView } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import { CheckMark } from '@/components/buttons/RadioButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Pressable } from '@/components/Pressable';
import { readPendingPhoto } from '@/components/pictures/pendingPhoto';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body1, Body2 } from '@/components/text/Typography';
import { useFormDraft } from '@/hooks/useFormDraft';
import { useIsKeyboardVisible } from '@/hooks/useIsKeyboardVisible';
import { AdComplaintFiles } from './AdComplaintFiles';

export type ComplaintReason<Id> = {
  id: Id;
  /** In the interface language. */
  title: string;
  descriptionRequired: boolean | null;
  allowedFiles: boolean | null;
  requiredFiles: boolean | null;
};

export type Complaint<Id> = { reasonId: Id; description: string; files: string[] };

type Props<Id> = {
  /** Identifies the subject of the complaint, for which its draft is kept. */
  name: string;
  reasons: ComplaintReason<Id>[];
  /** The reasons are being loaded. */
  loading: boolean;
  error?: Error;
  repeat: () => Promise<unknown>;
  isSent: boolean;
  isSending?: boolean;
  /** Why the last attempt failed, already translated. */
  failure?: string;
  onSend: (complaint: Complaint<Id>) => void;
  onClose: () => void;
};

type Typed<Id> = { reason?: ComplaintReason<Id>; description: string; files: string[] };

const nothingTyped = { description: '', files: [] };

/** How many pixels the form scrolls beyond the description, so that the keyboard doesn't cover it. */
const KEYBOARD_SCROLL_OFFSET = 500;

/** Reason, description and pictures of a complaint. The draft is kept until it is sent. */
export function ComplaintForm<Id extends string | number>(props: Props<Id>) {
  const {
    name,
    reasons,
    loading,
    error,
    repeat,
    isSent,
    isSending = false,
    failure,
    onSend,
    onClose,
  } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const place = `complaint ${name}`;
  const [typed, setTyped] = useFormDraft<Typed<Id>>(place, nothingTyped);
  const { reason, description, files } = typed;
  const change = (part: Partial<Typed<Id>>) => setTyped((previous) => ({ ...previous, ...part }));
  const scroll = useRef<ScrollView>(null);
  const field = useRef<LayoutRectangle>(undefined);
  const isKeyboardVisible = useIsKeyboardVisible();

  useEffect(() => {
    readPendingPhoto(place).then((pending) => {
      if (pending?.typed) setTyped(pending.typed as Typed<Id>);
    });
  }, [place, setTyped]);

  useEffect(() => {
    if (!isKeyboardVisible || !field.current) return;
    const { y, height } = field.current;
    scroll.current?.scrollTo({ y: y - height + KEYBOARD_SCROLL_OFFSET });
  }, [isKeyboardVisible]);

  if (isSent) {
    return (
      <Content testID="complaint-modal-list">
        <SentText role="status">{t('complaint_sent')}</SentText>
        <Button text="Ok" textColor={colors.blue} backgroundColor={colors.background2} onPress={onClose} />
      </Content>
    );
  }

  const lacksDescription = !!reason?.descriptionRequired && !description.trim();
  const lacksFiles = !!reason?.requiredFiles && !files.length;
  const send = () => reason && onSend({ reasonId: reason.id, description, files });

  return (
    <Content ref={scroll} testID="complaint-modal-list">
      {loading ? (
        <LoadingIndicator size="small" />
      ) : error ? (
        <FailedBlock margin={0} error={error} retry={repeat} />
      ) : (
        <Reasons role="radiogroup" aria-label={t('complaint_ad')}>
          {reasons.map((item) => (
            <ReasonRow
              key={item.id}
              role="radio"
              aria-checked={item.id === reason?.id}
              onPress={() => change({ reason: item })}
            >
              <CheckMark isChecked={item.id === reason?.id} />
              <ReasonTitle $isChosen={item.id === reason?.id}>{item.title}</ReasonTitle>
            </ReasonRow>
          ))}
        </Reasons>
      )}
      <Description
        multiline
        value={description}
        placeholder={t('write_description')}
        aria-required={!!reason?.descriptionRequired}
        hasError={lacksDescription}
        onChangeText={(text) => change({ description: text })}
        onLayout={({ nativeEvent }) => {
          field.current = nativeEvent.layout;
        }}
      />
      {reason?.allowedFiles && (
        <AdComplaintFiles
          files={files}
          setFiles={(chosen) => change({ files: chosen })}
          requiredFiles={!!reason.requiredFiles}
          place={place}
          readTyped={() => typed}
        />
      )}
      {!!failure && <Failure role="alert">{failure}</Failure>}
      <Button
        text={t('send')}
        isActive={!!reason && !lacksDescription && !lacksFiles && !isSending}
        onPress={send}
      />
    </Content>
  );
}

const Content = styled.ScrollView.attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { gap: 16, paddingHorizontal: 16, paddingVertical: 8 },
})`
  flex-grow: 0;
`;

const Reasons = styled.View``;

const ReasonRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 8px 0;
`;

const ReasonTitle = styled(Body2)<{ $isChosen: boolean }>`
  flex: 1;
  color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.blue : theme.colors.labelColor1)};
`;

const Description = styled(StyledTextInput)`
  height: auto;
  min-height: 80px;
  padding: 8px;
  text-align-vertical: top;
`;

const Failure = styled(Body2)`
  color: ${({ theme }) => theme.colors.red};
`;

const SentText = styled(Body1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
