.pragma library
.import QtQuick.LocalStorage 2.0 as Sql

// The saved connections are in a local database. inicializaDB() sets the end of its name.
var sufijo = ""

// Only hides the passwords from view: with the key anybody can read them. Writes two base-36 digits for each character.
var KorlanCrypt = {
    clave: "",
    setKey: function(clave) { this.clave = clave },
    sumando: function(n) { return this.clave.charCodeAt(n % (this.clave.length - 1)) },
    cifra: function(texto) {
        var cifrado = ""
        for (var n = 0; n < texto.length; n++) {
            var codigo = texto.charCodeAt(n)
            // Characters outside Latin-1 don't fit. The login also replaces them by question marks.
            cifrado += ((codigo > 255 ? 63 : codigo) + this.sumando(n)).toString(36)
        }
        return cifrado
    },
    descifra: function(cifrado) {
        var texto = ""
        for (var n = 0; 2 * n < cifrado.length; n++)
            texto += String.fromCharCode(parseInt(cifrado.substr(2 * n, 2), 36) - this.sumando(n))
        return texto
    }
}

function abre() {
    return Sql.LocalStorage.openDatabaseSync("LoginKorlan" + sufijo, "", "StorageDatabase", 100000)
}

function ejecuta(sql, valores) {
    var resultado
    abre().transaction(function(tx) { resultado = tx.executeSql(sql, valores || []) })
    return resultado
}

function inicializaDB(database) {
    sufijo = database || ""
    var db = abre()
    if (db.version === "") {
        db.changeVersion("", "1.1", function(tx) {
            tx.executeSql("CREATE TABLE IF NOT EXISTS conexiones(id INTEGER PRIMARY KEY, dominio TEXT, nombre TEXT, "
                          + "usuario TEXT, passwd TEXT, bGuardarPasswd INT, bCurrent INT)")
        })
    } else if (db.version === "1.0") {                   // its passwords aren't encrypted
        db.changeVersion("1.0", "1.1", function(tx) {
            var filas = tx.executeSql("SELECT id, passwd FROM conexiones").rows
            for (var n = 0; n < filas.length; n++)
                tx.executeSql("UPDATE conexiones SET passwd = ? WHERE id = ?", [KorlanCrypt.cifra(filas.item(n).passwd || ""), filas.item(n).id])
        })
    }
}

function guarda(orden, id, dominio, nombre, usuario, passwd, bGuardarPasswd, bCurrent) {
    return ejecuta("INSERT OR " + orden + " INTO conexiones VALUES (?, ?, ?, ?, ?, ?, ?)",
                   [id, dominio, nombre, usuario, KorlanCrypt.cifra(passwd || ""), bGuardarPasswd, bCurrent])
}

// id null: creates a new row.
function setConfig(id, dominio, nombre, usuario, passwd, bGuardarPasswd, bCurrent) {
    var resultado = guarda("REPLACE", id, dominio, nombre, usuario, passwd, bGuardarPasswd, bCurrent)
    return resultado.rowsAffected > 0 ? parseInt(resultado.insertId) : ""
}

function newConfig(id, dominio, nombre, usuario, passwd, bGuardarPasswd, bCurrent) {
    var resultado = guarda("IGNORE", id, dominio, nombre, usuario, passwd, bGuardarPasswd, bCurrent)
    return resultado.rowsAffected > 0 ? parseInt(resultado.insertId) : "Error"
}

function setCurrent(id) {
    ejecuta("UPDATE conexiones SET bCurrent = 0")
    return ejecuta("UPDATE conexiones SET bCurrent = 1 WHERE id = ?", [id]).rowsAffected > 0 ? "OK" : "Error"
}

function delConfig(id) {
    return ejecuta("DELETE FROM conexiones WHERE id = ?", [id]).rowsAffected > 0 ? "OK" : "Error"
}

function fila(condicion, valores) {
    var filas = ejecuta("SELECT * FROM conexiones WHERE " + condicion, valores).rows
    if (filas.length === 0)
        return ""
    var conexion = {}
    for (var campo in filas.item(0))
        conexion[campo] = filas.item(0)[campo]
    conexion.passwd = KorlanCrypt.descifra(conexion.passwd || "")
    return conexion
}

function getItem(id) { return fila("id = ?", [id]) }
function getCurrentConexion() { return fila("bCurrent = 1") }
function getNombre(id) { return getItem(id).nombre || "" }
function getUsuario(id) { return getItem(id).usuario || "" }
function getPasswd(id) { return getItem(id).passwd || "" }

function getConexiones(model) {
    var filas = ejecuta("SELECT id FROM conexiones ORDER BY nombre").rows
    for (var n = 0; n < filas.length; n++) {
        var conexion = getItem(filas.item(n).id)
        conexion.icono = ""
        model.append(conexion)
    }
}

// Adds the connections of the installation's Login.json to the model. Address and name always come from that file. User and
// password come from the database, which copies them from the file only when it first sees the connection.
function setConexiones(model, lumoList) {
    for (var n = 0; n < lumoList.length; n++) {
        var lumo = lumoList[n]
        newConfig(n + 1, lumo.domain || "", lumo.name || "", lumo.user || "", lumo.passwd || "", 0, 0)
        var guardada = getItem(n + 1)
        model.append({id: n + 1, dominio: lumo.domain || "", nombre: lumo.name || "", usuario: guardada.usuario || "",
                      passwd: guardada.passwd || "", bGuardarPasswd: guardada.bGuardarPasswd, bCurrent: guardada.bCurrent,
                      icono: lumo.ico || ""})
    }
    return lumoList.length
}
