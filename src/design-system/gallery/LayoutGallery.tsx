/*
 * Shows the layout primitives, each arranging the same small coloured tiles, so that differences
 * in gap, direction and alignment stand out. It has no state.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { Box } from '../layout/Box';
import { Center } from '../layout/Center';
import { Flex } from '../layout/Flex';
import { Space } from '../layout/Space';
import { Stack } from '../layout/Stack';
import { WhiteSpace } from '../layout/WhiteSpace';
import { SmR } from '../text/Text';
import { Sample } from './Sample';

/**
 * Elements made once and shared by the samples. This can stand above Tile, as function
 * declarations are hoisted, and above styles, which Tile reads only when it renders. The wrap
 * sample may hold the list twice, since React compares keys within each array.
 */
const tiles = ['one', 'two', 'three'].map((text) => <Tile key={text} text={text} />);

function Tile({ text }: { text: string }) {
  return (
    <View style={styles.tile}>
      <SmR color="main.text.onBg">{text}</SmR>
    </View>
  );
}

export function LayoutGallery() {
  return (
    <View style={{ gap: 12 }}>
      <Sample name="Flex, space between">
        <Flex justifyContent="space-between">{tiles}</Flex>
      </Sample>
      <Sample name="Flex, reversed wrap, gap sm1">
        <Flex wrap="wrapReverse" flexGap="sm1">
          {tiles}
          {tiles}
        </Flex>
      </Sample>
      <Sample name="Box, padding md1">
        <Box padding="md1" backgroundColor="componentBackground" borderRadius="rd2">
          <Tile text="one" />
        </Box>
      </Sample>
      <Sample name="Stack, horizontal, gap md1">
        <Stack horizontal gap="md1" align="center">
          {tiles}
        </Stack>
      </Sample>
      <Sample name="Space, vertical, sm1">
        <Space direction="vertical">{tiles}</Space>
      </Sample>
      <Sample name="Center, then 24 points of white space">
        <View style={styles.frame}>
          <Center>
            <Tile text="centre" />
          </Center>
        </View>
        <WhiteSpace size="md3" />
        <View style={styles.line} />
      </Sample>
    </View>
  );
}

/**
 * The frame has a fixed height so that Center has spare room to centre in, and the thin line marks
 * where the white space above it ends.
 */
const styles = StyleSheet.create((theme) => ({
  tile: {
    backgroundColor: theme.colors.brand.bg.primary,
    borderRadius: theme.cornerRadius.md,
    paddingHorizontal: theme.spacing.sm,
    paddingVertical: theme.spacing['2xs'],
  },
  frame: { height: 64, backgroundColor: theme.colors.main.bg.secondary },
  line: { height: 1, backgroundColor: theme.colors.divider.primary },
}));
