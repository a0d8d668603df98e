import QtQuick 2.12

// A line of the form: a caption and a text field.
Rectangle {
    property string titulo
    property alias valor: texto.text
    property bool fijo: false
    property bool secreto: false
    property Item siguiente
    property Item anterior

    function enfoca() {
        texto.forceActiveFocus()
        texto.selectAll()
    }

    width: parent.width
    height: 45
    color: fijo ? "transparent" : "white"
    border.color: "lightgrey"

    Text {
        id: rotulo
        anchors { left: parent.left; leftMargin: 10; verticalCenter: parent.verticalCenter }
        width: 90
        text: parent.titulo
        font.bold: true
    }
    TextInput {
        id: texto
        anchors { left: rotulo.right; right: parent.right; rightMargin: 10; verticalCenter: parent.verticalCenter }
        clip: true
        readOnly: parent.fijo
        echoMode: parent.secreto ? TextInput.Password : TextInput.Normal
        selectByMouse: !parent.secreto
        Keys.onTabPressed: parent.siguiente.enfoca()
        Keys.onBacktabPressed: parent.anterior.enfoca()
    }
}
