import { Component } from "react";
import type { ErrorInfo, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { recordError } from "@/platform/crashReports";
import { log } from "@/platform/log";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { colors, constant, space, type } from "@/widgets/theme";

type State = { error: Error | null };

/** Catches a failure while drawing. "Try again" draws everything anew, from the start. */
export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { error: null };

  static getDerivedStateFromError(error: Error): State {
    return { error };
  }

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    log.error("drawing failed", error);
    recordError(error, componentStack ?? undefined);
  }

  render() {
    const { error } = this.state;
    if (!error) return this.props.children;

    // Fixed English: the chosen language is out of reach up here.
    return (
      <View style={styles.page}>
        <Text style={styles.title}>Something happened!</Text>
        <Text style={styles.error}>{String(error)}</Text>
        <Press style={styles.button} onPress={() => this.setState({ error: null })}>
          <Text style={styles.buttonText}>Try again</Text>
        </Press>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: space.sm,
    backgroundColor: "#ecf0f1",
  },
  title: type.fs18B,
  error: { marginVertical: space.md, textAlign: "center" },
  button: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: space.lg,
    borderRadius: 22,
    backgroundColor: colors.primary,
  },
  buttonText: { ...type.fs16, color: constant.WHITE },
});
