import {createMaterialTopTabNavigator, type MaterialTopTabBarProps} from '@react-navigation/material-top-tabs';
import {ErrorHandlerView, HelpButton, RadioButton, TabNavigator, WalletTransactionItem} from '../components';
import {
  AlertMessage,
  Avatar,
  Box,
  Button,
  Content,
  Divider,
  DrawerBody,
  DrawerFooter,
  DrawerHeader,
  EmptyStateView,
  FetchButton,
  FetchIconButton,
  Form,
  FormCheckboxField,
  FormCurrencyField,
  FormEmailField,
  FormRadioGroupField,
  FormSelectField,
  FormTextField,
  Icon,
  IconButton,
  Row,
  SelectItem,
  SubmitButton,
  Tag,
  Text,
  Touchable,
  TransactionRow,
  UnsafeBold,
  UnsafeCard,
} from '../components/designSystem';
import {RotatedErrorIcon, RotatedTransactionIcon} from '../components/icons/rotatedIcons';
import {Palace} from '../components/Palace';
import {POSActivationDrawer} from '../drawers/posActivation/POSActivationDrawer';
import {CopilotStep} from '../walkthrough/CopilotStep';
import {WalkthroughableView} from '../walkthrough/WalkthroughableView';

interface TabBarProps {
  /** What the navigator hands to its bar. */
  $props: MaterialTopTabBarProps;
  TOTAL_TABS: number;
}

/** The wallet's components, by the names that views give them. */
export const components = {
  Tab: createMaterialTopTabNavigator(),
  Box,
  Row,
  Text,
  Touchable,
  Icon,
  Tag,
  Avatar,
  Palace,
  Button,
  Content,
  Divider,
  HelpButton,
  IconButton,
  UnsafeBold,
  UnsafeCard,
  DrawerBody,
  DrawerHeader,
  DrawerFooter,
  SelectItem,
  CopilotStep,
  WalkthroughableView,
  FetchButton,
  FetchIconButton,
  RadioButton,
  AlertMessage,
  Form,
  SubmitButton,
  FormTextField,
  FormEmailField,
  FormSelectField,
  FormCurrencyField,
  FormCheckboxField,
  FormRadioGroupField,
  TransactionRow,
  WalletTransactionItem,
  EmptyStateView,
  ErrorHandlerView,
  POSActivationDrawer,
  RotatedTransactionIcon,
  RotatedErrorIcon,
  TabNavigator: ({$props, TOTAL_TABS}: TabBarProps) => <TabNavigator {...$props} TOTAL_TABS={TOTAL_TABS} />,
};
