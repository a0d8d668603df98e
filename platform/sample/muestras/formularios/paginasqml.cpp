// A QML list of the clients, with their vehicles and the orders of the current client; and a QML form for a client.
#include "catalogue/auxmodel.h"
#include "catalogue/data/userrole.h"
#include "catalogue/forms/formularioqml.h"
#include "catalogue/genericos.h"
#include "catalogue/lists/pvclistaqml.h"
#include "muestras/muestra.h"

// Shows the clients in a list written in QML, with their vehicles and the orders of the selected
// one, and edits them in a QML form. The three QML texts are stored as files, and CreaPaginasQml
// creates the objects that use them and the models that feed them. The two sides meet by name: the
// content formula arrives as model.display, the image as model.decoration, and the roles and
// auxiliary models under the names given to RolQml and ModeloQml. A name changed on one side must
// be changed on the other.
static char const szQmlRetrato[] = R"(import QtQuick 2.15

// A client's photo, or else the initials.
Rectangle {
    property string nombre
    property string foto
    width: 44; height: width; radius: 8
    color: "#dfe8fa"
    Text {
        anchors.centerIn: parent
        text: nombre.split(" ").slice(0, 2).map(palabra => palabra.charAt(0)).join("")
        color: "#2f6fde"; font { pixelSize: parent.width * 0.38; bold: true }
    }
    Image { anchors.fill: parent; source: foto ? "image://korlan/C/TALLERDAT/CLIENTES/" + foto : ""; mipmap: true }
}
)";

// The list tells the program about the user through its two signals: selectionChanged on each
// change of the current item, itemActivated on Return or a double click. A press of either mouse
// button selects first, so a context menu concerns the client under the pointer. The number plates
// show if they begin to the right of both texts. At the initial width of 820 an item is 524 wide
// and two plates take 158, so they begin at 354 and the texts, which start at 66, must be narrower
// than 288.
static char const szQmlClientes[] = R"(import QtQuick 2.15
import QtQuick.Controls 2.15

Rectangle {
    readonly property bool es: theApp.currentLanguageIsoCode() === "es"
    width: 820; height: 520
    color: "#f5f6f8"

    ListView {
        id: clientes
        objectName: "theListView"
        signal selectionChanged(int index)
        signal itemActivated(int index)
        anchors { left: parent.left; right: panel.left; top: parent.top; bottom: parent.bottom; margins: 12 }
        model: theListModel
        focus: true; clip: true; spacing: 6; highlightMoveDuration: 0
        onCurrentIndexChanged: selectionChanged(currentIndex)
        Keys.onReturnPressed: itemActivated(currentIndex)
        Keys.onPressed: {
            if (event.key === Qt.Key_Home || event.key === Qt.Key_End)
                currentIndex = event.key === Qt.Key_Home ? 0 : count - 1
        }
        ScrollBar.vertical: ScrollBar { minimumSize: 0.05 }
        delegate: Rectangle {
            width: clientes.width - 12; height: 64; radius: 8
            border { color: ListView.isCurrentItem ? "#2f6fde" : "#dde1e7"; width: ListView.isCurrentItem ? 2 : 1 }
            Retrato { x: 10; y: 10; nombre: model.display || ""; foto: model.decoration || "" }
            Text {
                id: titulo
                x: 66; y: 12; width: parent.width - x - 12; elide: Text.ElideRight
                text: model.display || ""; textFormat: Text.PlainText; color: "#1f2933"; font { pixelSize: 14; bold: true }
            }
            Text { id: resumen; x: 66; y: 34; text: model.detalle || ""; color: "#616e7c" }
            Row {
                visible: x > titulo.x + Math.max(titulo.implicitWidth, resumen.width)
                anchors { right: parent.right; rightMargin: 12; verticalCenter: parent.verticalCenter }
                spacing: 6
                Repeater {
                    model: theRoot.GetAuxModelFromArray("vehiculos", index)
                    Rectangle {
                        width: 76; height: 24; radius: 4; color: "#eef1f5"
                        Text { anchors.centerIn: parent; text: model.display || ""; color: "#323f4b" }
                    }
                }
            }
            MouseArea {
                anchors.fill: parent
                acceptedButtons: Qt.LeftButton | Qt.RightButton
                onPressed: clientes.currentIndex = index
                onDoubleClicked: clientes.itemActivated(index)
            }
        }
    }

    Rectangle {
        id: panel
        anchors { right: parent.right; top: parent.top; bottom: parent.bottom }
        width: 260
        Text { x: 16; y: 16; text: es ? "Sus órdenes" : "Their orders"; color: "#1f2933"; font { pixelSize: 16; bold: true } }
        ListView {
            anchors { fill: parent; margins: 16; topMargin: 52 }
            model: ordenes
            clip: true
            delegate: Item {
                width: 228; height: 48
                Image { y: 2; width: 18; height: 18; source: model.decoration || ""; mipmap: true }
                Text { x: 28; y: 2; text: model.display || ""; color: "#1f2933" }
                Text { x: 28; y: 22; text: model.estado || ""; color: "#616e7c" }
            }
        }
    }
}
)";

// All ways of saving go through guarda(). If a transaction is already open, it writes the record
// there and leaves the transaction alone; if it has opened one itself, it also commits it or rolls
// it back. The "&& false" after the rollback keeps the result negative even when the rollback
// succeeds, so the form stays open with the error message. It closes just after a successful save.
static char const szQmlCliente[] = R"(import QtQuick 2.15
import QtQuick.Controls 2.15
import QtQuick.Layouts 1.15

Pane {
    readonly property bool es: theApp.currentLanguageIsoCode() === "es"
    width: 520; height: 400; padding: 24
    focus: true

    // In the transaction of the lock, which a new record hasn't got.
    function guarda() {
        theRegisterIn.setField("NAME", nombre.text)
        theRegisterIn.setField("TELEFONO", telefono.text)
        theRegisterIn.setField("ACTIVO", activo.checked)
        var propia = !theRoot.existTrans() && theRoot.beginTrans(es ? "Guardar cliente" : "Save customer")
        var hecho = theRegisterIn.exist() ? theRegisterIn.modifyRegister() : theRegisterIn.addRegister()
        if (propia)
            hecho = hecho ? theRoot.commitTrans() : theRoot.rollbackTrans() && false
        if (hecho)
            theRoot.dataView().closeForm()
        else
            error.text = theRegisterIn.errorMessage()
    }

    ColumnLayout {
        width: Math.min(parent.width, 520); height: Math.min(parent.height, 352)
        anchors.horizontalCenter: parent.horizontalCenter
        RowLayout {
            spacing: 16; Layout.bottomMargin: 12
            Retrato { width: 64; nombre: nombre.text; foto: theRegisterIn.fieldToString("FOTO") }
            Column {
                Label { text: nombre.text; textFormat: Text.PlainText; font { pixelSize: 20; bold: true } }
                Row {
                    spacing: 12
                    Repeater { model: vehiculos; Label { text: model.display || ""; color: "#616e7c" } }
                }
            }
        }
        Label { text: es ? "Nombre" : "Name" }
        TextField {
            id: nombre
            text: theRegisterIn.fieldToString("NAME")
            focus: true; selectByMouse: true; Layout.fillWidth: true
            onAccepted: guarda()
        }
        Label { text: es ? "Teléfono" : "Phone" }
        TextField { id: telefono; text: theRegisterIn.fieldToString("TELEFONO"); selectByMouse: true; onAccepted: guarda() }
        Switch { id: activo; text: es ? "Activo" : "Active"; checked: theRegisterIn.fieldToBool("ACTIVO"); leftPadding: 0; palette.dark: "#2f6fde" }
        Label { id: error; color: "#d64541"; Layout.fillHeight: true }
        Button { text: es ? "Guardar" : "Save"; highlighted: true; palette.dark: "#2f6fde"; Layout.alignment: Qt.AlignRight; onClicked: guarda() }
    }
}
)";

// Adds a value to each item of a list or of an auxiliary model, next to the usual text and image.
// The delegate reads it by the name given: "detalle" becomes model.detalle.
static void RolQml(VCMapObjeto *pEn, char const *pszRol, char const *pszFormula)
{
    VCMapObjeto *pRol = pEn->NewObjeto(EMITipoMapObjeto::UserRole);
    pRol->SetDataPropiedad(FilaUserRole::NombreDelRole, QString(pszRol));
    pRol->SetDataPropiedad(FilaUserRole::Formula, Formula(pszFormula));
}

// Gives a list or a form a second set of records: the process loads them, the content formula
// supplies their model.display, and the QML finds the model as pszNombre. The mode decides when
// the process runs and for which client.
static VCMapObjeto *ModeloQml(VCMapObjeto *pEn, char const *pszNombre, EMIModoSincroAuxModel eModo, VCMapObjeto const *pProceso, QByteArray const &baContenido)
{
    VCMapObjeto *pModelo = pEn->NewObjeto(EMITipoMapObjeto::AuxModel);
    pModelo->SetDataPropiedad(FilaAuxModel::NombreEnQML, QString(pszNombre));
    pModelo->SetDataPropiedad(FilaAuxModel::ModoDeSincronizacion, static_cast<signed char>(eModo));
    pModelo->SetDataPropiedad(FilaAuxModel::ProcesoCargadorLista, pProceso->GetFullID());
    pModelo->SetDataPropiedad(FilaAuxModel::Contenido, Formula(baContenido));
    return pModelo;
}

static void CreaPaginasQml(VCMuestrario &m)
{
    using Modo = EMIModoSincroAuxModel;
    VCMapCaja *pCaja = m.pAplicacion;
    // No property points to this file. The other two use Retrato as a type, which QML looks up by
    // file name in their own folder, so it must keep its name and stay beside them.
    Fichero(pCaja, "qml/Retrato.qml", szQmlRetrato, true);
    // One process serves both models of vehicles; the form shows their #NAME and the list their
    // #MATRICULA.
    VCMapObjeto const *pVehiculos = De(EMITipoMapObjeto::Proceso, "VEHICULOS_DE_CLIENTE");
    VCMapObjeto *pOrdenes = Proceso(pCaja, "QML_ORDENES", "Órdenes del cliente|The customer's orders", EMIOrigenDeDatos::Ficha, "CLIENTES");
    // The process starts from the record of one client and ends in a list of orders: the first
    // step goes through the client's orders, and the step indented under it adds each to the
    // output.
    Escribe(ConDestino(pOrdenes, EMIOrigenDeDatos::Lista, "ORDENES"), "CargarHistorico | ORDENES\n  AddListaSalida");

    VCMapObjeto *pFormulario = DeTabla(pCaja, EMITipoMapObjeto::FormularioQML, "CLIENTES", "QML_CLIENTE", "Cliente en QML|Customer in QML");
    // The style is added to those the form already has. The function guarda() counts on this lock,
    // whose transaction is already open when an existing client is edited.
    pFormulario->SetEstilos(pFormulario->GetEstilos() | VCMapObjeto::BloqueoDuro);
    SetPathFileScriptFormularioQML(pFormulario, Fichero(pCaja, "qml/cliente.qml", szQmlCliente, true));
    // The page follows the size of its window, which is why the QML limits its column to 520 x 352
    // and centres it instead of letting it stretch.
    SetResizeModeFormularioQML(pFormulario, EMIResizeModeQML::ExpandirContraer);
    // A form shows a single client, so loading the vehicles once, at the start, is enough.
    ModeloQml(pFormulario, "vehiculos", Modo::AlInicio, pVehiculos, "#NAME");

    VCMapObjeto *pLista = DeTabla(pCaja, EMITipoMapObjeto::PVCListaQML, "CLIENTES", "QML_CLIENTES", "Clientes en QML|Customers in QML");
    SetPathFileScriptPVCListaQML(pLista, Fichero(pCaja, "qml/clientes.qml", szQmlClientes, true));
    SetResizeModeListaQML(pLista, EMIResizeModeQML::ExpandirContraer);
    SetFormulaContenidoPVCListaQML(pLista, Formula("#NAME"));
    // Just the name of the photo: Retrato puts the path before it, and shows the initials behind
    // when there is none.
    SetFormulaUrlImagenPVCListaQML(pLista, Formula("#FOTO"));
    RolQml(pLista, "detalle", R"(#PROVINCIAS.NAME + "   " + #TELEFONO)");
    SetTipoDeMenupopupPVCListaQML(pLista, EMITipoDeMenupopupGeneric::PorDefectoExtendido);
    SetFormularioAltaPVCListaQML(pLista, IdTotal(pFormulario));
    SetFormularioModificacionPVCListaQML(pLista, IdTotal(pFormulario));
    // Adding and editing share the QML form, but deleting uses a form that exists already.
    SetFormularioBajaPVCListaQML(pLista, IdTotal(De(EMITipoMapObjeto::Formulario, "B_CLIENTE")));
    // Each client in the list has its own model of vehicles, which the delegate asks for with
    // GetAuxModelFromArray and its index. The form's model has the same name but belongs to
    // another object.
    ModeloQml(pLista, "vehiculos", Modo::UnModeloPorItem, pVehiculos, "#MATRICULA");
    // Loaded again for each newly selected client. This relies on the signal selectionChanged,
    // which the QML list emits when its current index changes.
    VCMapObjeto *pModelo = ModeloQml(pLista, "ordenes", Modo::AlCambiarSeleccionado, pOrdenes, R"("" + #ID + "   " + #VEHICULOS.NAME)");
    // Here the formula gives the whole address, since the delegate passes it to the Image
    // unchanged. An order in state "A" gets the image that ends in ESTADOS/A.
    pModelo->SetDataPropiedad(FilaAuxModel::UrlImagen, Formula(R"("image://korlan/I/TALLERDAT/ESTADOS/" + #ESTADOS)"));
    RolQml(pModelo, "estado", R"(#ESTADOS.NAME + ", " + #FECHA)");

    m.Entrada("Formularios|Forms", "VER_QML_CLIENTES", "Clientes en QML|Customers in QML",
              {Busqueda(pCaja, "CLIENTES", "BUS_QML_CLIENTES", "Clientes|Customers", "NAME"), pLista});
}

static const VCMuestra muestraPaginasQml("paginasqml", CreaPaginasQml);
