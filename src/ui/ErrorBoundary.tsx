import { Component, type ReactNode } from "react";
import { LOG } from "@/logger";

interface ErrorBoundaryProps {
  /** Drawn in place of children that fail. */
  fallback?: ReactNode;
  children: ReactNode;
}

/** Keeps a part that can't be drawn from taking the whole page down. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    LOG.error("Not drawn", error);
  }

  render() {
    return this.state.hasFailed ? (this.props.fallback ?? null) : this.props.children;
  }
}
