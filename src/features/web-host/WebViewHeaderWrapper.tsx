import { useWebViewStore } from '@/shell/bridge/webViewStore';
import { WebViewHeader } from '@/shell/navigation/web-view-header/WebViewHeader';

interface HeaderActions {
  handleBackPress: () => void;
  handleClose: () => void;
}

export function WebViewHeaderWrapper(actions: HeaderActions) {
  const header = useWebViewStore((state) => state.header);
  return <WebViewHeader header={header} {...actions} />;
}

export function LandingPageWebViewHeaderWrapper(actions: HeaderActions) {
  const header = useWebViewStore((state) => state.landingPageHeader);
  return <WebViewHeader header={header} {...actions} testID="landing-page" />;
}
