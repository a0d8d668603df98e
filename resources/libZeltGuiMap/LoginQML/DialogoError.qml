import QtQuick 2.12

// Shows an error in front of the page until the user clicks on it or presses Return or Escape.
Rectangle {
    id: dialogo
    property string text
    signal clicked()

    function cierra() {
        text = ""
        clicked()
    }

    anchors.fill: parent
    visible: text !== ""
    color: "#66000000"
    onVisibleChanged: if (visible) forceActiveFocus()
    Keys.onReturnPressed: cierra()
    Keys.onEnterPressed: cierra()
    Keys.onEscapePressed: cierra()
    Keys.onPressed: event.accepted = true

    MouseArea { anchors.fill: parent }

    Rectangle {
        anchors.centerIn: parent
        width: 270
        height: mensaje.height + 45
        radius: 13
        color: "white"

        Text {
            id: mensaje
            anchors { left: parent.left; right: parent.right; top: parent.top; margins: 10 }
            height: implicitHeight + 30
            text: dialogo.text
            textFormat: Text.PlainText
            wrapMode: Text.WordWrap
            horizontalAlignment: Text.AlignHCenter
            verticalAlignment: Text.AlignVCenter
        }
        Rectangle {
            anchors { left: parent.left; right: parent.right; bottom: ok.top; bottomMargin: 8 }
            height: 1
            color: "lightgrey"
        }
        Text {
            id: ok
            anchors { horizontalCenter: parent.horizontalCenter; bottom: parent.bottom; bottomMargin: 10 }
            text: "OK"
            color: "#007AFF"
        }
        MouseArea { anchors.fill: parent; onClicked: dialogo.cierra() }
    }
}
