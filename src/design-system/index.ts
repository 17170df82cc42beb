// The kit for other rooms. What lies in this room imports from the files themselves.
export { HorizontalParallaxCarousel } from './carousel/HorizontalParallaxCarousel';
export { PressableForSwipe } from './carousel/PressableForSwipe';
export { SyncedScrollView } from './carousel/SyncedScrollView';
export { TabsScroller } from './carousel/TabsScroller';
export { VerificationFields } from './code-entry/VerificationFields';
export { BackHandler } from './dialogs/BackHandler';
export { ExitAppPopup } from './dialogs/ExitAppPopup';
export { VantuErrorBoundary as ErrorBoundary } from './errors/VantuErrorBoundary';
export { AnimatedSplash } from './feedback/AnimatedSplash';
export { MainWrapper } from './feedback/MainWrapper';
export { Skeleton } from './feedback/Skeleton';
export { Header } from './header/Header';
export { SearchBox } from './header/SearchBox';
export { CoinIcons } from './icons/CoinIcons';
export { useCommonColorStyles } from './layout/useCommonColorStyles';
export {
  PasswordStrengthChecklist,
  PasswordStrengthChecklistWidget,
} from './password/PasswordStrengthChecklist';
export { PasswordStrengthWidget } from './password/PasswordStrengthWidget';
export { PasswordWithValidation } from './password/PasswordWithValidation';
export { ColoredBadge } from './prices/ColoredBadge';
export { LastPriceChange } from './prices/LastPriceChange';
export { LastTradedPrice } from './prices/LastTradedPrice';
export { LastTradedPriceFromSocket } from './prices/LastTradedPriceFromSocket';
export { LiquidationMessage } from './prices/LiquidationMessage';
export { MarkPrice } from './prices/MarkPrice';
export { SpotPrice } from './prices/SpotPrice';
export { SpotPriceTicker } from './prices/SpotPriceTicker';
export { AnimatedHideShow } from './rendering/AnimatedHideShow';
export { FocusedDelayedRender } from './rendering/FocusedDelayedRender';
export { FocusRender } from './rendering/FocusRender';
export { LazyLoader } from './rendering/LazyLoader';
export { TabBar } from './tabs/TabBar';
export { TabBarItem } from './tabs/TabBarItem';
export { TabIcon } from './tabs/TabIcon';
export { textVariantMap } from './text/textVariantMap';
export { ConstructShadow, colors } from './theme/shadows';
export { ToastNotifications } from './toasts/ToastNotifications';
