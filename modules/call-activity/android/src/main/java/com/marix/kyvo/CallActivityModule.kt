package com.marix.kyvo

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class CallActivityModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("CallActivity")

    AsyncFunction("currentName") {
      appContext.currentActivity?.javaClass?.simpleName ?: ""
    }

    Function("finish") {
      appContext.currentActivity?.let { activity -> activity.runOnUiThread { activity.finish() } }
    }
  }
}
