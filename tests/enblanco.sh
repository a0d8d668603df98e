#!/bin/bash
# enblanco.sh TEST [FUNCTION…]: runs it without a screen, and in a home of its own, empty at first: nothing that an earlier run
# left decides its answer. Left out of what it prints is what the windows without a screen can't do.
set -o pipefail
casa=$(mktemp -d)
trap 'rm -rf "$casa"' EXIT
unset $(compgen -e | grep -iE '^(LANGUAGE|LC_|QT_|XDG_|DBUS_|(WAYLAND_)?DISPLAY$)|_proxy$')       # what a desktop sets
export HOME="$casa" XDG_RUNTIME_DIR="$casa" LANG=C.UTF-8 BIN="$(dirname "$(realpath "$1")")"
export QT_QPA_PLATFORM=offscreen QT_LOGGING_RULES='qt.qpa.*=false'
export QT_QUICK_BACKEND=software QTWEBENGINE_CHROMIUM_FLAGS=--disable-gpu      # the web engine, without a graphics card
export QTEST_FUNCTION_TIMEOUT=3000000                                          # ctest has its own
# The platform plugin leaks a little; sanitizers tell it from our leaks by its whole stack.
export ASAN_OPTIONS="${ASAN_OPTIONS-fast_unwind_on_malloc=0}"
export LSAN_OPTIONS="suppressions='$(dirname "$(realpath "$0")")/fugas_ajenas.txt':print_suppressions=0"
"$@" 2>&1 | sed -u '/This plugin does not support /d'
