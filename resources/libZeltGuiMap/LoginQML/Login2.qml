import QtQuick 2.12
import "storageRegistro.js" as Storage

// List of connections, and the form to edit one. States "DB_…": the user's own connections. States "FIC_…": those of the
// installation's Login.json, in which only user and password can be changed.
Rectangle {
    id: pagina
    width: 300
    height: 400
    color: colorBase
    state: "DB_LISTA"

    property color colorBase: "#B99100"
    property string carpeta: theLogin.applicationDirPath()
    readonly property bool deFichero: state.indexOf("FIC_") === 0
    readonly property bool enFicha: state === "DB_FICHA" || state === "DB_NUEVO" || state === "FIC_FICHA"
    readonly property bool enLista: state === "DB_LISTA" || state === "FIC_LISTA"

    SystemPalette { id: paleta }
    ListModel { id: conexiones }

    Component.onCompleted: {
        Storage.KorlanCrypt.setKey(theLogin.storageKey())
        var texto = theLogin.configuration()
        if (!texto)
            console.log("El fichero Login.json está vacío, se asume la falta de configuración")
        var config = null
        try {
            config = JSON.parse(texto || "null")
        } catch (error) {
            console.warn("Login.json: " + error.message)
        }
        var lumo = config && config.lumo instanceof Array ? config.lumo : []
        if (lumo.length > 0) {
            Storage.inicializaDB("_" + config.id)
            Storage.setConexiones(conexiones, lumo)
            state = lumo.length === 1 ? "CONECTANDO" : "FIC_LISTA"
        } else {
            Storage.inicializaDB("")
            Storage.getConexiones(conexiones)
        }
        theLogin.setWindowTitle(config && config.title ? config.title : texto ? "Korlan Pellow" : "Korlan")
        if (config && config.ico)
            theLogin.setWindowIcon(carpeta + "/" + config.ico)
        if (config && config.color)
            colorBase = config.color
        if (state === "CONECTANDO" && theLogin.errorText() !== "")
            edita(0, "FIC_FICHA")                        // the user must log in again: no automatic retry
        if (enLista)
            lista.forceActiveFocus()
    }

    Timer {                                              // shows the page before connecting
        running: pagina.state === "CONECTANDO"
        interval: 200
        onTriggered: pagina.conecta(0, "FIC_FICHA")
    }

    function conecta(indice, estadoSiFalla) {
        var conexion = conexiones.get(indice)
        var problema = conexion.usuario === "" ? qsTr("No hay definido un usuario") : qsTr("No hay definido un servidor")
        if (conexion.usuario !== "" && conexion.dominio.replace(/^krtls?:\/\//, "") !== "") {
            theLogin.setServer(conexion.dominio)
            theLogin.setUser(conexion.usuario)
            theLogin.setPassword(conexion.passwd)
            theLogin.accept()
            problema = theLogin.errorText()
        }
        if (problema === "")
            return
        edita(indice, estadoSiFalla)
        error.text = qsTr("%1.\nRevisa la configuración de %2\n%3").arg(problema).arg(conexion.nombre).arg(conexion.dominio)
    }

    function elige(indice) {
        lista.currentIndex = indice
        Storage.setCurrent(conexiones.get(indice).id)
        conecta(indice, deFichero ? "FIC_FICHA" : "DB_FICHA")
    }

    function edita(indice, estado) {
        lista.currentIndex = indice
        ficha.muestra(conexiones.get(indice))
        state = estado
        ficha.enfoca()
    }

    function nueva() {
        ficha.muestra({id: null, dominio: "krtl://", nombre: "", usuario: "", passwd: "", icono: ""})
        state = "DB_NUEVO"
        ficha.enfoca()
    }

    function guarda() {
        var conexion = ficha.lee()
        var id = Storage.setConfig(conexion.id, conexion.dominio, conexion.nombre, conexion.usuario, conexion.passwd, 1, 1)
        if (state === "DB_NUEVO") {
            conexion.id = id
            conexiones.append(conexion)
            lista.currentIndex = conexiones.count - 1
        } else {
            conexiones.set(lista.currentIndex, conexion)
        }
        vuelve()
    }

    function borra() {
        Storage.delConfig(ficha.id)
        conexiones.clear()
        Storage.getConexiones(conexiones)
        vuelve()
    }

    function vuelve() {
        state = deFichero ? "FIC_LISTA" : "DB_LISTA"
        lista.forceActiveFocus()
    }

    Text {
        anchors { horizontalCenter: parent.horizontalCenter; verticalCenter: cabecera.verticalCenter }
        text: qsTr("Conexiones")
        color: "white"
        font.weight: Font.DemiBold
    }

    Item {
        id: cabecera
        width: parent.width
        height: 45

        Item {
            anchors { right: parent.right; rightMargin: 10; verticalCenter: parent.verticalCenter }
            width: 30
            height: 30
            visible: pagina.state === "DB_LISTA"
            readonly property color tinta: mas.pressed ? "#80FFFFFF" : "white"
            Rectangle { anchors.centerIn: parent; width: 15; height: 1; color: parent.tinta }
            Rectangle { anchors.centerIn: parent; width: 1; height: 15; color: parent.tinta }
            MouseArea { id: mas; anchors.fill: parent; onClicked: pagina.nueva() }
        }
    }

    Rectangle {
        anchors { top: cabecera.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }
        color: paleta.window
        Rectangle { width: parent.width; height: 1; color: "#CECED2" }

        Column {
            anchors.centerIn: parent
            width: parent.width - 40
            spacing: 6
            visible: conexiones.count === 0
            Text { id: vacia; width: parent.width; horizontalAlignment: Text.AlignHCenter; color: "#4A4A4A"; text: qsTr("No hay conexiones") }
            Text {
                width: parent.width
                horizontalAlignment: Text.AlignHCenter
                wrapMode: Text.WordWrap
                color: "#4A4A4A"
                font.pointSize: Math.max(6, vacia.font.pointSize - 3)
                text: qsTr("Haz tab sobre el botón + de la barra superior")
            }
        }
        Text {
            anchors.centerIn: parent
            visible: pagina.state === "CONECTANDO"
            text: qsTr("Conectando...")
            color: pagina.colorBase
            font.pixelSize: 24
        }

        ListaLogin {
            id: lista
            anchors { fill: parent; topMargin: 1 }
            visible: pagina.state !== "CONECTANDO"
            model: conexiones
            onElegida: pagina.elige(indice)
            delegate: FilaLogin {
                texto: model.nombre !== "" ? model.nombre : model.dominio.replace(/^krtls?:\/\//, "")
                imagen: model.icono !== "" ? "file:///" + pagina.carpeta + "/" + model.icono : "screen.svg"
                onClicked: pagina.elige(index)
                onPressAndHold: pagina.edita(index, pagina.deFichero ? "FIC_FICHA" : "DB_FICHA")
            }
        }
        Keys.onPressed: {
            if ((event.key === Qt.Key_Space || event.key === Qt.Key_Right) && lista.currentIndex >= 0)
                pagina.edita(lista.currentIndex, pagina.deFichero ? "FIC_FICHA" : "DB_FICHA")
            else if (event.key === Qt.Key_Insert && pagina.state === "DB_LISTA")
                pagina.nueva()
            else
                return
            event.accepted = true
        }
    }

    FocusScope {
        id: ficha
        property var id: null
        property string icono

        width: parent.width
        height: parent.height
        x: pagina.enFicha ? 0 : width
        visible: x < width
        Behavior on x { NumberAnimation { duration: 200; easing.type: Easing.InOutQuad } }

        function muestra(conexion) {
            id = conexion.id
            icono = conexion.icono
            nombre.valor = conexion.nombre
            servidor.valor = conexion.dominio
            usuario.valor = conexion.usuario
            passwd.valor = conexion.passwd
        }
        function lee() {
            return {id: id, dominio: servidor.valor.toLowerCase(), nombre: nombre.valor, usuario: usuario.valor,
                    passwd: passwd.valor, bGuardarPasswd: 1, bCurrent: 1, icono: icono}
        }
        function enfoca() {
            (pagina.state === "FIC_FICHA" ? usuario : nombre).enfoca()
        }
        Keys.onReturnPressed: pagina.guarda()
        Keys.onEnterPressed: pagina.guarda()
        Keys.onEscapePressed: pagina.vuelve()

        Rectangle { anchors.fill: parent; color: "#EFEFF4" }
        Rectangle {
            id: barra
            width: parent.width
            height: 45
            color: pagina.colorBase
            Text {
                anchors.centerIn: parent
                text: pagina.state === "DB_NUEVO" ? qsTr("Nueva conexión") : qsTr("Editar conexión")
                color: "#80FFFFFF"
                font.weight: Font.DemiBold
            }
            Row {
                anchors { left: parent.left; verticalCenter: parent.verticalCenter }
                opacity: atras.pressed ? 0.5 : 1
                Image { width: 32; height: 32; sourceSize { width: 64; height: 64 } source: "arrow-white.svg" }
                Text { anchors.verticalCenter: parent.verticalCenter; text: qsTr("Atrás"); color: "white" }
            }
            MouseArea { id: atras; width: 90; height: parent.height; onClicked: pagina.vuelve() }
            Text {
                anchors { right: parent.right; rightMargin: 10; verticalCenter: parent.verticalCenter }
                visible: pagina.state === "DB_FICHA"
                text: qsTr("Borrar")
                color: borrar.pressed ? "#80FFFFFF" : "white"
                MouseArea { id: borrar; anchors { fill: parent; margins: -10 } onClicked: pagina.borra() }
            }
        }
        Flickable {
            anchors { top: barra.bottom; left: parent.left; right: parent.right; bottom: parent.bottom }
            contentHeight: campos.height + 200
            clip: true
            Column {
                id: campos
                width: parent.width
                Item { width: 1; height: 20 }
                CampoLogin { id: nombre; titulo: qsTr("Nombre"); fijo: pagina.state === "FIC_FICHA"; siguiente: servidor; anterior: passwd }
                CampoLogin { id: servidor; titulo: qsTr("Servidor"); fijo: pagina.state === "FIC_FICHA"; siguiente: usuario; anterior: nombre }
                Item { width: 1; height: 20 }
                CampoLogin { id: usuario; titulo: qsTr("Usuario"); siguiente: passwd; anterior: servidor }
                CampoLogin { id: passwd; titulo: qsTr("Contraseña"); secreto: true; siguiente: nombre; anterior: usuario }
                Item { width: 1; height: 40 }
                Rectangle {
                    x: 10
                    width: parent.width - 20
                    height: 45
                    radius: 5
                    color: boton.pressed ? Qt.lighter(pagina.colorBase) : pagina.colorBase
                    Text { anchors.centerIn: parent; text: qsTr("Guardar"); color: "white" }
                    MouseArea { id: boton; anchors.fill: parent; onClicked: pagina.guarda() }
                }
            }
        }
    }

    DialogoError {
        id: error
        onClicked: usuario.enfoca()
    }
}
