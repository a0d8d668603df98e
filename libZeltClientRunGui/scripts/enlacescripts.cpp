/*
 * Connects the client's C++ classes to script engines. One constant table holds, for each class,
 * its meta-object and a function that registers its pointer type, with an optional global name and
 * constructor. ProcesadorClient_CrearRootForJavaScript picks the root object that suits a
 * processor, judging by the thread and the processor's event widget.
 * ProcesadorClient_ConectarObjetosFromPlanoToJavaScript then fills an engine in a fixed order: the
 * pointer types of the whole table, the main window, and last the classes that have a global name.
 * Nothing is put into an engine outside the GUI thread.
 */
#include "enlacescripts.h"
#include "controls/alternator/vcpvcontrolalternadorlista.h"
#include "controls/cards/vcpvcontrolcasillero.h"
#include "controls/coverflow/vcpvcontrolcoverflow.h"
#include "controls/combo/vcpvcontrolcombobox.h"
#include "controls/formblock/vcpvcontrolblocformularios.h"
#include "controls/listview/vcpvcontrollistview.h"
#include "controls/multiview/vcpvcontrolmultivista.h"
#include "controls/panels/vcpvcontrolmultipanel.h"
#include "controls/preview/vcpvcontrolprintpreview.h"
#include "controls/trees/vcpvcontrolarbol.h"
#include "controls/trees/vcpvcontrolmultivistaarbol.h"
#include "controls/vcpvcontrol.h"
#include "controls/vcpvcontrollista.h"
#include "editviews/image/vimageedit.h"
#include "forms/qml/vcpvcontrolformularioqml.h"
#include "forms/qml/vcpvcontrollistaqml.h"
#include "forms/tree/vitemregisterpattern.h"
#include "forms/tree/vtreeitem.h"
#include "forms/tree/vtreewidget.h"
#include "forms/vcpvcontrolformulario.h"
#include "forms/widgets/controlessvg.h"
#include "forms/widgets/vboundfieldcombobox.h"
#include "forms/widgets/vboundfieldedit.h"
#include "forms/widgets/vboundfieldeditbrowser.h"
#include "forms/widgets/vboundfieldlistbox.h"
#include "forms/widgets/vcheckbox.h"
#include "forms/widgets/vcombobox.h"
#include "forms/widgets/vdatacatchereditbrowser.h"
#include "forms/widgets/vgroupbox.h"
#include "forms/widgets/vlabel.h"
#include "forms/widgets/vlistbox.h"
#include "forms/widgets/vpushbutton.h"
#include "forms/widgets/vradiobutton.h"
#include "forms/widgets/vscrollarea.h"
#include "forms/widgets/vsplitter.h"
#include "forms/widgets/vstackedwidget.h"
#include "forms/widgets/vsvgwidget.h"
#include "forms/widgets/vtabwidget.h"
#include "forms/widgets/vtoolbox.h"
#include "graphics/vclockwidget.h"
#include "graphics/vgaugewidget.h"
#include "graphics/vthermometerwidget.h"
#include "graphics/vthumbwheel.h"
#include "controls/grids/advanced/vcpvcontroltitangrid.h"
#include "controls/grids/vcpvcontrolrejilla.h"
#include "processes/vcprocesador.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "script/registraclase.h"
#include "services/memoria.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/browsers/vdateeditbrowser.h"
#include "shell/browsers/vdatetimeeditbrowser.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/browsers/vlineeditbrowser.h"
#include "shell/browsers/vnumberspinboxbrowser.h"
#include "shell/browsers/vtimeeditbrowser.h"
#include "shell/editors/vdateedit.h"
#include "shell/editors/vdatetimeedit.h"
#include "shell/editors/vdial.h"
#include "shell/editors/vlineedit.h"
#include "shell/editors/vnumberspinbox.h"
#include "shell/editors/vprogressbar.h"
#include "shell/editors/vslider.h"
#include "shell/editors/vtextedit.h"
#include "shell/editors/vtimeedit.h"
#include "shell/menus/vtreemenu.h"
#include "shell/vcmainwindowmap.h"
#include "shell/widgets/vimagewidget.h"
#include "vckorlanappclientobjectforscript.h"
#include "vckorlanmainwindowforscript.h"
#include "vckorlanrootpvcobjectforscript.h"
#include "vdataviewdialog.h"
#include "vmdiview.h"
#include "web/vcwebview.h"

namespace {

// One row of the table below. The first two members are set for each class; the last two matter
// only for a class that scripts can see by name.
struct VCClaseDeCliente
{
    // Read only for rows with a global name, where RegistraClaseScript receives it.
    QMetaObject const *pMeta;
    // Registers the type Clase * and returns its meta-type id. As a plain function pointer without
    // parameters, it lets one array hold rows for unrelated classes.
    int (*pRegistraPuntero)();
    char const *szGlobal;                                 // scripts find the class's enumerations under this name; null: not at all
    // Used only together with szGlobal. Null in each row but that of VDataViewDialog.
    QScriptEngine::FunctionSignature pConstructor;
};

// Builds a row from the type alone, so that the meta-object and the registering function can't
// come from different classes. For example, ClaseDeCliente<VLabel>("VLabel") gives the meta-object
// of VLabel, the function that registers VLabel *, the name "VLabel" and no constructor.
template <typename Clase>
constexpr VCClaseDeCliente ClaseDeCliente(char const *szGlobal = nullptr, QScriptEngine::FunctionSignature pConstructor = nullptr)
{
    // The registering function is named here, not called. The type of pRegistraPuntero selects the
    // overload without parameters, and no type is registered until the table is walked.
    return {&Clase::staticMetaObject, qRegisterMetaType<Clase *>, szGlobal, pConstructor};
}

// The classes that scripts can meet. A row without a name still registers its pointer type, but
// adds no global to the engine. The name needn't be that of the class: VCPVControl is
// VAbstractDataView for scripts. To let slots pass pointers to a further class, add a row here.
// The order of the rows decides only the order of registration and which id
// RegisterMetaTypes_ClientRunGuiLib returns.
const VCClaseDeCliente aClasesDeCliente[] = {
    ClaseDeCliente<VCKorlanMainWindowForScript>("VMainWindow"),
    ClaseDeCliente<VMdiView>("VMdiView"),
    ClaseDeCliente<VCKorlanAppClientObjectForScript>(),
    ClaseDeCliente<VCKorlanRootClientObjectForScript>(),
    ClaseDeCliente<VCKorlanRootPVCObjectForScript>(),

    // Widgets
    ClaseDeCliente<VCWebView>("VCWebView"),
    ClaseDeCliente<VLineEdit>("VLineEdit"),
    ClaseDeCliente<VTextEdit>("VTextEdit"),
    ClaseDeCliente<VDateTimeEdit>("VDateTimeEdit"),
    ClaseDeCliente<VDateEdit>("VDateEdit"),
    ClaseDeCliente<VTimeEdit>("VTimeEdit"),
    ClaseDeCliente<VNumberSpinBox>("VNumberSpinBox"),
    ClaseDeCliente<VBoundFieldEdit>("VBoundFieldEdit"),
    ClaseDeCliente<VCheckBox>("VCheckBox"),
    ClaseDeCliente<VScrollArea>("VScrollArea"),
    ClaseDeCliente<VImageWidget>("VImageWidget"),
    ClaseDeCliente<VImageEdit>("VImageEdit"),
    ClaseDeCliente<VLineEditBrowser>("VLineEditBrowser"),
    ClaseDeCliente<VFormulaEditBrowser>("VFormulaEditBrowser"),
    ClaseDeCliente<VProgressBar>("VProgressBar"),
    ClaseDeCliente<VSlider>("VSlider"),
    ClaseDeCliente<VDial>("VDial"),
    ClaseDeCliente<VLabel>("VLabel"),
    ClaseDeCliente<VComboBox>("VComboBox"),
    ClaseDeCliente<VListBox>("VListBox"),
    ClaseDeCliente<VBoundFieldComboBox>("VBoundFieldComboBox"),
    ClaseDeCliente<VBoundFieldListBox>("VBoundFieldListBox"),
    ClaseDeCliente<VGroupBox>("VGroupBox"),
    ClaseDeCliente<VThumbWheel>("VThumbWheel"),
    ClaseDeCliente<VBoundFieldEditBrowser>("VBoundFieldEditBrowser"),
    ClaseDeCliente<VNumberSpinBoxBrowser>("VNumberSpinBoxBrowser"),
    ClaseDeCliente<VDateTimeEditBrowser>("VDateTimeEditBrowser"),
    ClaseDeCliente<VDateEditBrowser>("VDateEditBrowser"),
    ClaseDeCliente<VTimeEditBrowser>("VTimeEditBrowser"),
    ClaseDeCliente<VDataCatcherEdit>("VDataCatcherEdit"),
    ClaseDeCliente<VDataCatcherEditBrowser>("VDataCatcherEditBrowser"),
    ClaseDeCliente<VTreeWidget>("VTreeWidget"),
    ClaseDeCliente<VTreeItem>("VTreeItem"),
    ClaseDeCliente<VTreeItemRegister>("VTreeItemRegister"),
    ClaseDeCliente<VItemRegisterPattern>("VItemRegisterPattern"),
    ClaseDeCliente<VPushButton>(),
    ClaseDeCliente<VRadioButton>(),
    ClaseDeCliente<VTabWidget>(),
    ClaseDeCliente<VStackedWidget>(),
    ClaseDeCliente<VToolBox>(),
    ClaseDeCliente<VSplitter>(),
    ClaseDeCliente<VAbstractBrowser>(),
    ClaseDeCliente<VFilePathEditBrowser>(),
    ClaseDeCliente<VClockWidget>(),
    ClaseDeCliente<VGaugeWidget>(),
    ClaseDeCliente<VThermometerWidget>(),
    ClaseDeCliente<VTreeMenu>(),
    ClaseDeCliente<VSvgWidget>(),
    ClaseDeCliente<VSvgButton>(),
    ClaseDeCliente<VSvgSlideSwitch>(),
    ClaseDeCliente<VSvgToggleSwitch>(),

    // Controls that show data
    ClaseDeCliente<VCPVControl>("VAbstractDataView"),
    ClaseDeCliente<VCPVControlFormulario>("VFormDataView"),
    ClaseDeCliente<VCPVControlFormularioQML>("VQmlFormDataView"),
    ClaseDeCliente<VCPVControlListaQML>("VQmlListDataView"),
    ClaseDeCliente<VCPVControlLista>("VAbstractListDataView"),
    ClaseDeCliente<VCPVControlRejilla>("VGridListDataView"),
    ClaseDeCliente<VCPVControlTitanGrid>("VAdvandedGridListDataView"),
    ClaseDeCliente<VCPVControlMultiVista>("VMultiDataView"),
    ClaseDeCliente<VCPVControlBlocFormularios>("VFormBlockListDataView"),
    ClaseDeCliente<VCPVControlArbol>("VTreeListDataView"),
    ClaseDeCliente<VCPVControlCasillero>("VSlotListDataView"),
    ClaseDeCliente<VCPVControlCoverFlow>("VCoverFlowListDataView"),
    ClaseDeCliente<VCPVControlMultiVistaArbol>("VTreeMultiTableListDataView"),
    ClaseDeCliente<VCPVControlMultiPanel>(),
    ClaseDeCliente<VCPVControlAlternadorLista>("VAlternatorListDataView"),
    ClaseDeCliente<VCPVControlPrintPreview>("VReportListDataView"),
    ClaseDeCliente<VCPVControlComboBox>("VComboListDataView"),
    ClaseDeCliente<VCPVControlListView>("VListDataView"),

    ClaseDeCliente<VDataViewDialog>("VDataViewDialog", ConstructorScriptSobre<VDataViewDialog, VCKorlanRootObjectForScript>),
};

}

// Walks the whole table, with or without names. Qt gives a type that is already registered the id
// it has, so a repeated call changes nothing. The result is the id of the last row, now
// VDataViewDialog *.
int RegisterMetaTypes_ClientRunGuiLib()
{
    int nTipo = 0;
    for (VCClaseDeCliente const &clase : aClasesDeCliente)
        nTipo = clase.pRegistraPuntero();
    return nTipo;
}

// Returns the PVC root if the processor's events belong to a data control, and the general client
// root in all other cases.
VCKorlanRootObjectForScript *ProcesadorClient_CrearRootForJavaScript(VCProcesador *pProcesador)
{
    // The thread is tested first, so the widget pointer is read only on the GUI thread. The widget
    // is that of the main processor, so a processor that works under another one gets the root
    // that suits its main processor. The cast gives null for a null pointer too, so a processor
    // without an event widget gets the general root.
    if (isGuiThread() && qobject_cast<VCPVControl *>(pProcesador->GetProcesadorPrincipal()->m_pWidgetEventos))
        return new VCKorlanRootPVCObjectForScript(pProcesador, nullptr);
    return new VCKorlanRootClientObjectForScript(pProcesador, nullptr);
}

// The processor isn't used: what an engine receives depends only on the thread and the main
// window.
void ProcesadorClient_ConectarObjetosFromPlanoToJavaScript(VCProcesador *, QScriptEngine &motor)
{
    // The window and the widget classes belong to the GUI thread, so an engine of another thread
    // is left as it was, without even the class names.
    if (!isGuiThread())
        return;
    // Comes before the rest, so that the pointer types are known by the time a script can reach a
    // slot that uses them. It runs again for each engine, which is harmless.
    RegisterMetaTypes_ClientRunGuiLib();
    // Owned by the engine. Otherwise a form's processor would collect one for each handler that has run.
    if (auto *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow()))
        PonGlobalScript(motor, "theMainWindow", new VCKorlanMainWindowForScript(pVentana, &motor));
    // Only rows with a name reach the engine: VLabel becomes a global, while VPushButton is passed
    // over, though its pointer type was registered above.
    for (VCClaseDeCliente const &clase : aClasesDeCliente) {
        if (clase.szGlobal)
            RegistraClaseScript(&motor, clase.szGlobal, *clase.pMeta, clase.pConstructor);
    }
}
