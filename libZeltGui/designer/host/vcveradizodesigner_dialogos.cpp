// Adapts the designer's dialogs, and reads the changes in the data source dialog that aren't applied yet.
#include "designer/data/verddatasourcedialog.h"
#include "designer/expressions/verdfieldexpwidget.h"
#include "report/data/veradizodatasource.h"
#include "vcveradizodatasourcedlgmodificador.h"
#include "vcveradizodesigner.h"
#include "vcveradizofieldeditcontrol.h"
#include "vcveradizofieldpropdlgmodificador.h"
#include <QApplication>
#include <QBoxLayout>
#include <QDataWidgetMapper>
#include <QLineEdit>
#include <QStandardItemModel>

using ModificadorExpresiones = VCVERadizoFieldPropDlgModificador;

// With a mapper, the modifier's controls write into the current row of the model instead of the
// edit. If the dialog has no mapper, findChild() gives null and the controls set the text of the
// edit.
static ModificadorExpresiones *ModificaConSuMapper(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    return new ModificadorExpresiones(pDisenador, pDialogo, pDialogo->findChild<QDataWidgetMapper *>());
}

static void AdaptaFuentesDeDatos(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    new VCVERadizoDataSourceDlgModificador(pDisenador, pDialogo);
}

// Qt sends the ChildAdded event to the parent, so with this filter the designer also sees dialogs
// that are created as children of this widget.
static void VigilaSusDialogos(VCVERadizoDesigner *pDisenador, QWidget *pWidget)
{
    pWidget->installEventFilter(pDisenador);
}

// The field dialog has an expression for each language.
static void AdaptaCampo(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    // Each expression gets its own modifier with the expression widget as its "dialog". The names
    // "editor" and "verticalLayout" repeat in each of them, so a search in the whole dialog would
    // find just one.
    for (VERDFieldExpWidget *pExpresion : pDialogo->findChildren<VERDFieldExpWidget *>()) {
        auto *pModificador = new ModificadorExpresiones(pDisenador, pExpresion, nullptr);
        auto *pColumna = pExpresion->findChild<QVBoxLayout *>("verticalLayout");
        // The control must be placed by the caller, so none is created when there is no layout to
        // take it.
        if (auto *pControl = pColumna ? pModificador->CambiaTextEditPorFormula("editor", false, {}) : nullptr) {
            pColumna->insertWidget(0, pControl);
            // The combo box is searched for in the whole dialog, since the modifier itself looks
            // no further than its expression.
            pModificador->SetComboSourceType("comboSourceType", pControl, pDialogo);
        }
    }
    // This one is for the dialog itself: its constructor adds the control for "printWhen".
    new ModificadorExpresiones(pDisenador, pDialogo, nullptr);
}

static void AdaptaCodigoDeBarras(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    auto *pModificador = new ModificadorExpresiones(pDisenador, pDialogo, nullptr);
    // PonJuntoA() returns null when the edit is missing, and SetComboSourceType() then does
    // nothing.
    pModificador->SetComboSourceType("comboSourceType", pModificador->PonJuntoA("wColumn", false), nullptr);
}

static void AdaptaTextoOImagen(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    auto *pModificador = new ModificadorExpresiones(pDisenador, pDialogo, nullptr);
    pModificador->SetComboSourceType("comboSourceType", pModificador->PonJuntoA("resource", false), nullptr);
}

static void AdaptaDetalles(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    ModificaConSuMapper(pDisenador, pDialogo)->PonJuntoA("pageBreakCond", true);
    VigilaSusDialogos(pDisenador, pDialogo);
}

static void AdaptaGrupos(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    ModificadorExpresiones *pModificador = ModificaConSuMapper(pDisenador, pDialogo);
    // Choosing the blank entry writes "%CONST" as the group's expression.
    pModificador->PonJuntoA("wGroupExp", false, "%CONST");
    pModificador->PonJuntoA("pageBreakCond", true);
}

static void AdaptaVariables(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    ModificaConSuMapper(pDisenador, pDialogo)->PonJuntoA("expression", false);
}

static void AdaptaGrafico(VCVERadizoDesigner *pDisenador, QWidget *pDialogo)
{
    pDisenador->ModificaGraphPropDialog(pDialogo);
}

// The first entry whose class the widget inherits decides, so derived classes match too. Call this
// after the child's constructor has finished: before that, inherits() would see just a base class
// and findChild() would miss widgets that don't exist yet.
void VCVERadizoDesigner::onChildAdded(QObject *pHijo)
{
    static constexpr struct {
        char const *pszClase;
        void (*Adapta)(VCVERadizoDesigner *pDisenador, QWidget *pWidget);
    } aAdaptaciones[] = {
        {"VERDDataSourceDialog", AdaptaFuentesDeDatos},
        {"VERDDocument", VigilaSusDialogos},
        {"VERDFieldPropDialog", AdaptaCampo},
        {"VERDBarcodePropDialog", AdaptaCodigoDeBarras},
        {"VERDTextPropDialog", AdaptaTextoOImagen},
        {"VERDImagePropDialog", AdaptaTextoOImagen},
        {"VERDDetailDialog", AdaptaDetalles},
        {"VERDGroupDialog", AdaptaGrupos},
        {"VERDVariableDialog", AdaptaVariables},
        {"VERDGraphPropDialog", AdaptaGrafico},
    };
    auto *pWidget = qobject_cast<QWidget *>(pHijo);
    if (!pWidget)
        return;
    for (auto const &adaptacion : aAdaptaciones) {
        if (pWidget->inherits(adaptacion.pszClase))
            return adaptacion.Adapta(this, pWidget);
    }
    // Fallback for dialogs that aren't in the table. The modifier's constructor adds the control
    // if the dialog also has a "printWhenPanel".
    if (pWidget->findChild<QLineEdit *>("printWhen"))
        new ModificadorExpresiones(this, pWidget, nullptr);
}

// --- The data source dialog --------------------------------------------------------------------------------------------

namespace {
// The texts of one row in the data source dialog, as they are now and perhaps not applied yet.
struct FuenteEnEdicion
{
    QString szId;
    QString szIdModelo;
    QString szRelacion;
};
}

// Returns the item model sources in the order of the rows; other types are left out. Without an
// open dialog, the loop condition ends at once and the list is empty.
static QList<FuenteEnEdicion> GetFuentesEnEdicion()
{
    using D = VERDDataSourceDialog;
    QList<FuenteEnEdicion> fuentes;
    VERDDataSourceDialog const *pDialogo = VCVERadizoDesigner::GetDataSourceDialog();
    for (int nFila = 0; pDialogo && nFila < pDialogo->dsModel->rowCount(); nFila++) {
        const auto texto = [&](int nColumna) { return pDialogo->dsModel->index(nFila, nColumna).data().toString(); };
        // The type comes from the source object but the texts come from the model, so row nFila
        // and dataSourceAt(nFila) must be the same source.
        if (pDialogo->dataSourceAt(nFila)->dataSourceType() == VERadizoDataSource::ItemModel)
            fuentes.append({texto(D::IdColumn), texto(D::ModelIdColumn), texto(D::ModelSpecColumn)});
    }
    return fuentes;
}

// Returns the first source with this ID, or an entry with empty texts if there is none. An empty
// ID matches nothing, so a row whose ID is still blank isn't taken for the answer.
static FuenteEnEdicion GetFuenteEnEdicion(QString const &szId)
{
    for (FuenteEnEdicion const &fuente : GetFuentesEnEdicion()) {
        if (fuente.szId == szId && !szId.isEmpty())
            return fuente;
    }
    return {};
}

// A dialog is a window even if it has a parent, so it's among the top-level widgets. Returns null
// if the dialog doesn't exist.
VERDDataSourceDialog *VCVERadizoDesigner::GetDataSourceDialog()
{
    for (QWidget *pVentana : QApplication::topLevelWidgets()) {
        if (auto *pDialogo = qobject_cast<VERDDataSourceDialog *>(pVentana))
            return pDialogo;
    }
    return nullptr;
}

void VCVERadizoDesigner::GetDataSourcesItemsModelsEnEdicion(Fuentes &fuentes) const
{
    fuentes.clear();
    for (FuenteEnEdicion const &fuente : GetFuentesEnEdicion())
        fuentes.append({fuente.szId, fuente.szIdModelo});
}

// Leaves szId unchanged when there is no dialog or no "dsID" edit, so the caller must set a
// starting value.
void VCVERadizoDesigner::GetCurrentDataSourceEnEdicion(QString &szId) const
{
    VERDDataSourceDialog const *pDialogo = GetDataSourceDialog();
    if (const auto *pEdit = pDialogo ? pDialogo->findChild<QLineEdit *>("dsID") : nullptr)
        szId = pEdit->text();
}

QString VCVERadizoDesigner::GetCurrentRelacionEnEdicion() const
{
    // Stays empty without a dialog, and so does the relation. The ID is the text of the edit:
    // while it differs from the IDs in the rows, the relation is empty too.
    QString szId;
    GetCurrentDataSourceEnEdicion(szId);
    return GetFuenteEnEdicion(szId).szRelacion;
}

// Looks up the parent source of the relation by its ID among the rows of the dialog. Empty if the
// parent isn't an item model source there.
QString VCVERadizoDesigner::GetItemModelIdRelacionEnEdicion(QString const &szRelacion) const
{
    return GetFuenteEnEdicion(GetPadreDeRelacion(szRelacion)).szIdModelo;
}
