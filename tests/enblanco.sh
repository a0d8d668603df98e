#!/bin/bash
# Runs a test in a home of its own, empty at first: nothing that an earlier run left decides its answer. Left out of what it
# prints is what the windows without a screen can't do.
set -o pipefail
casa=$(mktemp -d)
trap 'rm -rf "$casa"' EXIT
HOME=$casa XDG_RUNTIME_DIR=$casa "$@" 2>&1 | sed -u '/This plugin does not support /d'
