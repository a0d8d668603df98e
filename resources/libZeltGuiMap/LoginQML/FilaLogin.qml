import QtQuick 2.12

// Row of a list: a connection or an application.
MouseArea {
    id: fila
    property alias texto: rotulo.text
    property url imagen

    width: ListView.view.width
    height: 60

    Rectangle { anchors.fill: parent; color: "lightgrey"; visible: fila.pressed }
    Image {
        id: icono
        anchors { left: parent.left; leftMargin: 16; verticalCenter: parent.verticalCenter }
        width: 32
        height: 32
        sourceSize { width: 64; height: 64 }
        fillMode: Image.PreserveAspectFit
        asynchronous: true
        source: fila.imagen
        onStatusChanged: if (status === Image.Error) source = "screen.svg"
    }
    Text {
        id: rotulo
        anchors { left: icono.right; leftMargin: 12; right: flecha.left; verticalCenter: parent.verticalCenter }
        textFormat: Text.PlainText
        elide: Text.ElideRight
    }
    Image {
        id: flecha
        anchors { right: parent.right; rightMargin: 10; verticalCenter: parent.verticalCenter }
        width: 32
        height: 32
        sourceSize { width: 64; height: 64 }
        opacity: 0.5
        rotation: 180
        source: "arrow.svg"
    }
    Rectangle { anchors.bottom: parent.bottom; width: parent.width; height: 1; color: "#CECED2" }
}
