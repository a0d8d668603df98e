#!/bin/bash
# enblanco.sh TEST [FUNCTION…]: runs a test without a screen and in a new, empty home folder, so that nothing from earlier runs
# changes its result. Removes Qt's warnings about what the offscreen platform doesn't support from the output.
set -o pipefail
casa=$(mktemp -d)
trap 'rm -rf "$casa"' EXIT
unset $(compgen -e | grep -iE '^(LANGUAGE|LC_|QT_|XDG_|DBUS_|(WAYLAND_)?DISPLAY$)|_proxy$')       # set by a desktop
export HOME="$casa" XDG_RUNTIME_DIR="$casa" LANG=C.UTF-8 BIN="$(dirname "$(realpath "$1")")"
export QT_QPA_PLATFORM=offscreen QT_LOGGING_RULES='qt.qpa.*=false'
export QT_QUICK_BACKEND=software QTWEBENGINE_CHROMIUM_FLAGS=--disable-gpu      # for the web engine: no graphics card
export QTEST_FUNCTION_TIMEOUT=3000000                                          # 50 minutes: ctest has its own time limit
# Makes the sanitizers record complete stacks: without them they can't recognise the leaks that fugas_ajenas.txt lists.
export ASAN_OPTIONS="${ASAN_OPTIONS-fast_unwind_on_malloc=0}"
export LSAN_OPTIONS="suppressions='$(dirname "$(realpath "$0")")/fugas_ajenas.txt':print_suppressions=0"
"$@" 2>&1 | sed -u '/This plugin does not support /d'
