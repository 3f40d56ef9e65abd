package com.marix.kyvo

import android.os.Build
import android.os.Handler
import android.os.Looper
import android.view.View
import android.view.ViewTreeObserver
import android.view.WindowInsets
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * An open keyboard grows and shrinks: one for texts has a row of suggestions that one for numbers lacks. From Android 11
 * on React Native tells its height once only, when it opens.
 */
class KeyboardModule : Module() {
  private val mainThread = Handler(Looper.getMainLooper())
  private var window: View? = null
  private var height = 0
  private val onLayout = ViewTreeObserver.OnGlobalLayoutListener { tellHeight() }

  override fun definition() = ModuleDefinition {
    Name("KeyboardSize")
    Events("resize")

    OnStartObserving { mainThread.post { watch() } }
    OnStopObserving { mainThread.post { stopWatching() } }
    OnDestroy { mainThread.post { stopWatching() } }
  }

  private fun watch() {
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.R) return
    stopWatching()
    window = appContext.currentActivity?.window?.decorView
    window?.viewTreeObserver?.addOnGlobalLayoutListener(onLayout)
    tellHeight()
  }

  private fun stopWatching() {
    window?.viewTreeObserver?.removeOnGlobalLayoutListener(onLayout)
    window = null
    height = 0
  }

  /** Without the bar below it, as React Native counts. */
  private fun tellHeight() {
    val view = window ?: return
    val insets = view.rootWindowInsets ?: return
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.R || !insets.isVisible(WindowInsets.Type.ime())) return
    val next = insets.getInsets(WindowInsets.Type.ime()).bottom - insets.getInsets(WindowInsets.Type.systemBars()).bottom
    if (next == height) return
    height = next
    sendEvent("resize", mapOf("height" to next / view.resources.displayMetrics.density))
  }
}
