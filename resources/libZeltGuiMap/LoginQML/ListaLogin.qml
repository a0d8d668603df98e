import QtQuick 2.12

// List of FilaLogin rows. Handles the keys that move in it or choose a row, and leaves the others to its parent.
ListView {
    signal elegida(int indice)

    clip: true
    currentIndex: -1
    highlight: Rectangle { color: "lightgrey"; radius: 5 }
    highlightMoveDuration: 300

    function salta(indice) {
        currentIndex = Math.max(0, Math.min(count - 1, indice))
    }
    Keys.onPressed: {
        var porPagina = Math.max(1, Math.round(height / 60))
        switch (event.key) {
        case Qt.Key_Home: salta(0); break
        case Qt.Key_End: salta(count - 1); break
        case Qt.Key_PageUp: salta(currentIndex - porPagina); break
        case Qt.Key_PageDown: salta(currentIndex + porPagina); break
        case Qt.Key_Return:
        case Qt.Key_Enter: if (currentIndex >= 0) elegida(currentIndex); break
        default: return
        }
        event.accepted = true
    }
}
