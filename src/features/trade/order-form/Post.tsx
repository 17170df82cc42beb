/*
 * A controlled checkbox for the post-only flag: the caller owns the value and changes it in
 * togglePost, while this adds translated texts.
 */
import { useTranslation } from 'react-i18next';
import { FlagCheckbox } from './FlagCheckbox';

interface PostProps {
  checked: boolean;
  togglePost: () => void;
}

export function Post({ checked, togglePost }: PostProps) {
  const { t } = useTranslation();
  return (
    <FlagCheckbox
      checked={checked}
      explanation={t('trade:tooltip.post')}
      label={t('trade:post')}
      onToggle={togglePost}
      testID="post-only"
    />
  );
}
