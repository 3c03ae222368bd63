/** Whether the scene around a component is the one in front. What lies below stays drawn, and would go on asking. */
export {useIsFocused as useInSight} from '@react-navigation/native';
