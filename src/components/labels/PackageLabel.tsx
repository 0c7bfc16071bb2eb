import { useTranslation } from 'react-i18next';
import styled, { css, useTheme } from 'styled-components/native';
import { capitalizeFirstLetter } from '@/config/utils/capitalizeFirstLetter';
import Icon from '../Icon';
import { Caption2, Caption3 } from '../text/Typography';
import { PACKAGE_ALIAS_BY_STRING, usePackageData } from './usePackageData';

type PackageLabelProps = {
  packageTitle?: string | null;
  iconSize?: number;
  showIcon?: boolean;
  showText?: boolean;
  bg?: boolean;
  duration?: string | number;
  labelType?: boolean;
};

export default function PackageLabel({
  packageTitle,
  iconSize = 24,
  showIcon = true,
  showText = true,
  bg = false,
  duration,
  labelType = false,
}: PackageLabelProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const title = packageTitle ?? '';
  const alias = title.includes('PACKAGE') ? title : PACKAGE_ALIAS_BY_STRING[title.toLowerCase()];
  const packageData = usePackageData(alias, labelType);

  if (!title) return null;

  const color = labelType ? colors.white : packageData.color;
  const name = capitalizeFirstLetter(title.slice(title.lastIndexOf('_') + 1));
  const Name = labelType ? PlateName : PlainName;

  return (
    <Label
      {...(!showText && { role: 'img', 'aria-label': name })}
      $chip={bg && (labelType ? 'plate' : 'tinted')}
      $tint={packageData.bg}
    >
      {showIcon && <Icon name="packages" size={iconSize} color={color} />}
      {showText && (
        <Name numberOfLines={1} $color={color} $withIcon={showIcon}>
          {duration ? `${name}: ${t('remain_suffix')} ${duration}` : name}
        </Name>
      )}
    </Label>
  );
}

const chips = {
  tinted: css<{ $tint: string }>`
    padding: 2px 8px;
    border-radius: 6px;
    background-color: ${({ $tint }) => $tint};
  `,
  plate: css`
    padding: 2px 4px;
    border-radius: 8px;
    background-color: ${({ theme }) => theme.colors.textColorSecondary};
  `,
};

const Label = styled.View<{ $chip: false | keyof typeof chips; $tint: string }>`
  flex-direction: row;
  align-items: center;
  ${({ $chip }) => $chip && chips[$chip]}
`;

const PlainName = styled(Caption3)<{ $color: string; $withIcon: boolean }>`
  margin-left: ${({ $withIcon }) => ($withIcon ? 4 : 0)}px;
  text-align: center;
  color: ${({ $color }) => $color};
`;

const PlateName = styled(Caption2)<{ $color: string; $withIcon: boolean }>`
  margin-left: ${({ $withIcon }) => ($withIcon ? 2 : 0)}px;
  text-align: center;
  line-height: 15px;
  color: ${({ $color }) => $color};
`;
