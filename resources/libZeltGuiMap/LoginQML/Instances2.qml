import QtQuick 2.12
import "storageRegistro.js" as Storage

// Lets the user choose one of the applications of the server, after the login.
Rectangle {
    id: pagina
    width: 300
    height: 400
    color: "#B99100"

    SystemPalette { id: paleta }

    Component.onCompleted: {
        theInstances.setWindowTitle(qsTr("Selecciona la aplicación..."))
        Storage.KorlanCrypt.setKey(theInstances.storageKey())
        var config = {}
        try {
            config = JSON.parse(theInstances.configuration() || "{}")
        } catch (error) {
            console.warn("Login.json: " + error.message)
        }
        color = config.color || color
        // Uses the same database as Login2.qml. If Login.json has only one connection, the user didn't choose one there.
        var lumo = config.lumo instanceof Array ? config.lumo : []
        Storage.inicializaDB(lumo.length > 0 ? "_" + config.id : "")
        var conexion = Storage.getCurrentConexion()
        var propia = lumo[lumo.length === 1 ? 0 : conexion.id - 1] || {}
        nombre.text = propia.name || propia.domain || conexion.nombre || conexion.dominio || ""
    }

    Timer {                                              // the program fills the model after creating the page
        running: true
        interval: 10
        onTriggered: {
            if (lista.model.rowCount() === 1)
                return pagina.elige(0)
            lista.visible = true
            lista.forceActiveFocus()
        }
    }

    function elige(indice) {
        theInstances.setInstance(indice)
        theInstances.accept()
    }

    MouseArea {
        id: cabecera
        width: 90
        height: 45
        onClicked: theInstances.reject()
        Row {
            anchors.verticalCenter: parent.verticalCenter
            opacity: cabecera.pressed ? 0.5 : 1
            Image { width: 32; height: 32; sourceSize { width: 64; height: 64 } source: "arrow-white.svg" }
            Text { anchors.verticalCenter: parent.verticalCenter; text: qsTr("Salir"); color: "white" }
        }
    }

    Rectangle {
        anchors { top: cabecera.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }
        color: paleta.window
        Rectangle { width: parent.width; height: 1; color: "#CECED2" }
        Rectangle {
            id: barra
            y: 1
            width: parent.width
            height: 50
            color: "grey"
            Text { id: nombre; anchors.centerIn: parent; color: "white"; textFormat: Text.PlainText }
        }
        ListaLogin {
            id: lista
            anchors { top: barra.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }
            visible: false
            model: theInstances.instancesModel()
            onElegida: pagina.elige(indice)
            delegate: FilaLogin {
                texto: model.display
                imagen: model.decoration
                onClicked: pagina.elige(index)
            }
        }
    }
}
