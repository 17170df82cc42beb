/*
 * Collects choices of environment, web address and tools in a reducer and puts them into effect by
 * saving them and restarting the client. Nothing is saved while the user is still choosing: the
 * sections only dispatch actions, and the state stays in the menu until Apply or Reset is
 * confirmed. Both then take the same path, which ends a login that does not belong to the chosen
 * environment, stores the options and restarts. The values from the environment module describe
 * the running client, the reducer state the one that is wanted next.
 */
import { type Dispatch, type ReactNode, useEffect, useReducer, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import {
  APP_URLS,
  ENABLE_NETWORK_LOGGER,
  ENV,
  getAvailableEnvironments,
} from '@/config/environment/environment';
import { scaleSize } from '@/config/layout/scaleSize';
import { handleLogout } from '@/data/api/session/useLogout';
import { Button } from '@/design-system/buttons/Button';
import { IconButton } from '@/design-system/buttons/IconButton';
import { CloseIcon } from '@/design-system/icons/CloseIcon';
import { TextInputBasic } from '@/design-system/inputs/TextInputBasic';
import { Flex } from '@/design-system/layout/Flex';
import { Checkbox } from '@/design-system/selection/Checkbox';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR, BsSB, SmR } from '@/design-system/text/Text';
import { appControl } from '@/platform/app-control';
import { buildManifest } from '@/platform/build-manifest';
import { showSystemAlert } from '@/platform/system-alert';
import { useDeveloperOptions } from '@/shell/device/useDeveloperOptions';
import {
  type DeveloperMenuAction,
  type DeveloperMenuState,
  developerMenuReducer,
  INITIAL_STATE,
  isChanged,
  optionsOf,
  RESET_STATE,
} from './developerMenuState';
import { useNetworkLoggerStore } from './network-log/networkLoggerStore';

interface DeveloperMenuProps {
  /**
   * Opens the sheet, and on each change to true also discards the choices left from the last time.
   */
  visible: boolean;
  onClose: () => void;
}

/** Chooses what the client talks to and which tools it starts with. Every choice needs a restart. */
export function DeveloperMenu({ visible, onClose }: DeveloperMenuProps) {
  const [state, dispatch] = useReducer(developerMenuReducer, INITIAL_STATE);
  const { updateDeveloperOptions } = useDeveloperOptions();

  // The reducer outlives a closed sheet, because the component stays mounted while visible is
  // false. Without this step, choices that were abandoned would show up again at the next opening.
  useEffect(() => {
    if (visible) dispatch({ type: 'RESET', state: INITIAL_STATE });
  }, [visible]);

  // The order matters: the restart comes last, since what follows it cannot be relied on to run.
  // The choices come as an argument, so that Reset can pass values that the state does not hold
  // yet.
  function restartWith(choices: DeveloperMenuState) {
    // The servers of another environment must not be handed a login of this one.
    if (choices.env !== ENV) handleLogout();
    updateDeveloperOptions(optionsOf(choices));
    appControl.restart();
  }

  function apply() {
    // The same test disables the Apply button. Choices that were changed and then changed back
    // count as unchanged and cause no restart.
    if (!isChanged(state)) return onClose();
    // OK applies the choices as they were when Apply was pressed, because the handler holds that
    // state. Cancel leaves the sheet open with the choices intact.
    showSystemAlert('Are you sure you want to apply changes?', RESTART_WARNING, [
      { text: 'Cancel', style: 'cancel' },
      { text: 'OK', onPress: () => restartWith(state) },
    ]);
  }

  // The dispatch only updates what the sheet shows. The state in this closure is still the old
  // one, so RESET_STATE is handed to restartWith directly. If its environment differs from the
  // running one, the login ends here too.
  function reset() {
    dispatch({ type: 'RESET', state: RESET_STATE });
    showSystemAlert('Reset Developer Options', RESTART_WARNING, [
      { text: 'OK', style: 'cancel', onPress: () => restartWith(RESET_STATE) },
    ]);
  }

  return (
    <BottomSheetV2 isOpen={visible} onClose={onClose} enableBackDropDismiss={false}>
      <BottomSheetV2.Header title="Developer Options" onClose={onClose} />
      <BottomSheetV2.Body scrollEnabled style={styles.body}>
        <Flex justifyContent="space-between">
          <SmR color="main.text.secondary">{`v${buildManifest.jsVersion}`}</SmR>
          <SmR color="main.text.secondary">{ENV}</SmR>
        </Flex>
        <EnvironmentChoice chosen={state.env} dispatch={dispatch} />
        <WebViewAddress state={state} dispatch={dispatch} />
        <ToolSwitches state={state} dispatch={dispatch} />
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer style={styles.footer}>
        <SmR color="main.text.secondary">Changing these settings will restart the app.</SmR>
        <Flex flexGap="sm2">
          <Button
            title="Reset"
            variant="tab"
            style={styles.button}
            onPress={reset}
            testID="resetButton"
          />
          <Button
            title="Apply"
            disabled={!isChanged(state)}
            style={styles.button}
            onPress={apply}
            testID="applyButton"
          />
        </Flex>
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}

/**
 * Declared below the component that uses it, which works because it is read only when a handler
 * runs, long after the module has loaded.
 */
const RESTART_WARNING = 'Applying will restart the app.';

/**
 * The sections get the whole state and the dispatch function, and report changes only as actions.
 * The menu above them stays the single owner of the choices.
 */
interface ChoiceProps {
  state: DeveloperMenuState;
  dispatch: Dispatch<DeveloperMenuAction>;
}

const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    {title && <BsSB>{title}</BsSB>}
    {children}
  </View>
);

/**
 * Two marks that may part: background and text colour follow the chosen environment, bold type the
 * one that is running. After a press on another entry the highlight moves there, while the bold
 * label stays until the restart.
 */
const EnvironmentChoice = ({
  chosen,
  dispatch,
}: Pick<ChoiceProps, 'dispatch'> & { chosen: string }) => (
  <Section title="Environment">
    <View style={styles.environments}>
      {getAvailableEnvironments().map(({ label, value }) => (
        <Pressable
          key={value}
          accessibilityRole="radio"
          aria-checked={value === chosen}
          onPress={() => dispatch({ type: 'SET_ENV', env: value })}
          style={[styles.environment, value === chosen && styles.chosen]}
          testID={`environment-${value}`}
        >
          <BsR
            color={value === chosen ? 'brand.text.primary' : 'main.text.primary'}
            style={[styles.environmentLabel, value === ENV && styles.current]}
          >
            {label}
          </BsR>
        </Pressable>
      ))}
    </View>
  </Section>
);

function WebViewAddress({ state: { env, webviewUrl }, dispatch }: ChoiceProps) {
  // Not part of the menu's state, so ticking the box is no change in itself. Only the address that
  // it leads to can count for isChanged.
  const [isOwn, setIsOwn] = useState(false);
  // For the running environment this is the address in the state. For another one it is that
  // environment's own address, so the disabled field follows the choice made above.
  const usualAddress = env === ENV ? webviewUrl : APP_URLS[env];
  const setAddress = (url: string) => dispatch({ type: 'SET_WEBVIEW_URL', url });
  return (
    <Section title="Custom WebView URL">
      <Checkbox
        checked={isOwn}
        label="Use Custom URL(Override the default URL)"
        onPress={() => {
          // Copies the address on display into the state before the field switches to it. With
          // another environment chosen, the text would otherwise jump from that environment's
          // address to whatever webviewUrl held.
          if (!isOwn) setAddress(usualAddress);
          setIsOwn(!isOwn);
        }}
        spacing="sm1"
        testID="customWebViewUrl"
      />
      <TextInputBasic
        accessoryRight={
          isOwn ? (
            <IconButton
              icon={<CloseIcon size="xs" />}
              onPress={() => setAddress('')}
              testID="clearWebViewUrl"
            />
          ) : undefined
        }
        autoCapitalize="none"
        bottomSheetTextEnabled
        disabled={!isOwn}
        keyboardType="url"
        onChangeText={setAddress}
        setForceValue
        testID="customWebViewUrl"
        value={isOwn ? webviewUrl : usualAddress}
      />
      <SmR color="main.text.tertiary">
        Warning: Landing page webview might not work with custom webview URLs
      </SmR>
    </Section>
  );
}

/**
 * The ticks are wishes for the next start, whereas the link to the log depends on
 * ENABLE_NETWORK_LOGGER, a value of the running client. Ticking "Network Logger" therefore does
 * not bring up the link; that takes Apply and the restart.
 */
function ToolSwitches({ state, dispatch }: ChoiceProps) {
  // Acts at once on the logger's store, outside the reducer, and needs neither Apply nor a
  // restart.
  const toggleShowLogger = useNetworkLoggerStore((store) => store.toggleShowLogger);
  return (
    <Section>
      <ToolSwitch
        title="Network Logger"
        isOn={state.networkLogger}
        onPress={() => dispatch({ type: 'TOGGLE_NETWORK_LOGGER' })}
        testID="networkLogger"
      >
        {ENABLE_NETWORK_LOGGER && (
          <Pressable accessibilityLabel="Show the log" hitSlop={8} onPress={toggleShowLogger}>
            <BsR>↗️</BsR>
          </Pressable>
        )}
      </ToolSwitch>
      <ToolSwitch
        title="Query Inspector"
        isOn={state.devTools}
        onPress={() => dispatch({ type: 'TOGGLE_DEVTOOLS' })}
        testID="queryDevTools"
      />
      <ToolSwitch
        title="Desktop Debugger"
        isOn={state.desktopDebugger}
        onPress={() => dispatch({ type: 'TOGGLE_DESKTOP_DEBUGGER' })}
        testID="desktopDebugger"
      />
    </Section>
  );
}

interface ToolSwitchProps {
  /**
   * Also the accessible name of the checkbox, whose visible label is a separate text beside it.
   */
  title: string;
  isOn: boolean;
  onPress: () => void;
  testID: string;
  /** Beside the title. */
  children?: ReactNode;
}

/**
 * Holds no state of its own: the tick changes only when the parent passes a new isOn.
 */
const ToolSwitch = ({ title, isOn, onPress, testID, children }: ToolSwitchProps) => (
  <Flex alignItems="center" justifyContent="space-between">
    <Flex alignItems="center" flexGap="sm1">
      <BsR>{title}</BsR>
      {children}
    </Flex>
    <Checkbox accessibilityLabel={title} checked={isOn} onPress={onPress} testID={testID} />
  </Flex>
);

/**
 * Two environments fit in a row: twice 48% makes 96%, and space-between puts the remaining 4% in
 * the middle. A third one wraps. In the footer, flex: 1 gives both buttons the same width.
 */
const styles = StyleSheet.create((theme) => ({
  body: { gap: theme.spacing['2xl'] },
  section: { gap: theme.spacing.md },
  environments: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  environment: { borderRadius: 8, padding: theme.spacing.sm, width: '48%' },
  chosen: { backgroundColor: theme.colors.main.bg.primary },
  environmentLabel: { fontSize: 16 },
  current: { fontWeight: '600' },
  footer: { gap: theme.spacing.md },
  button: { flex: 1, height: scaleSize(47, 'height') },
}));
