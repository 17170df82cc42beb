/*
 * Draws one row for each point and translates the names itself. A name is also the React key of
 * its row, so a list must not hold it twice.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BsB } from '@/design-system/text/Text';

const ROW = { flexDirection: 'row' } as const;
/**
 * Takes the width beside the bullet, so that a long text wraps under itself.
 */
const POINT = { flex: 1 } as const;

/** The points are names of texts under "nriBanners". */
export function BulletList({ points }: { points: readonly string[] }) {
  const { t } = useTranslation();
  return (
    <View>
      {points.map((point) => (
        <View key={point} style={ROW}>
          <BsB>{' • '}</BsB>
          <BsB style={POINT}>{t(`homeAndAccount:nriBanners.${point}`)}</BsB>
        </View>
      ))}
    </View>
  );
}
