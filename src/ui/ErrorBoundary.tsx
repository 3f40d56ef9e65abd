import { Component, type ReactNode } from "react";
import { LOG } from "@/logger";

interface ErrorBoundaryProps {
  /** Stands where the children can't be drawn. */
  fallback?: ReactNode;
  children: ReactNode;
}

/** Keeps what can't be drawn from taking the page around it along. */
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
