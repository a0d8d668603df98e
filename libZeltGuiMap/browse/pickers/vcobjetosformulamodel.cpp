/*
 * Fills and presents the flat lists of objects offered for a formula. Whether they come from a box
 * or from an object's local variables, they end in SetObjetos(), which passes them through
 * Ofrecidos(), sorts them and resets the model. From then on data() reads them by row.
 */
#include "vcobjetosformulamodel.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/data/variable.h"
#include "editviews/base/edicion.h"
#include "filasselector.h"
#include "model/vcmapobjeto.h"

using namespace FilasSelector;

VCObjetosFormulaModel::VCObjetosFormulaModel(bool bConNombre, QObject *pParent) : VCModel(pParent)
{
    // Keeps the first two headings if names are wanted, otherwise only the first.
    headerLabels = Cabeceras().mid(0, bConNombre ? 2 : 1);
}

void VCObjetosFormulaModel::SetObjetos(QList<VCMapObjeto const *> const &objetos)
{
    beginResetModel();
    m_aObjetos = Ofrecidos(objetos);
    SortMapObjetosById(m_aObjetos);
    endResetModel();
}

void VCObjetosFormulaModel::SetObjetosDeCaja(VCMapObjeto const *pOrigen, EMITipoMapObjeto eTipo)
{
    QList<VCMapObjeto const *> objetos;
    // An origin without a box gives an empty list, which replaces that of an earlier call.
    if (VCMapCaja const *pCaja = pOrigen->GetCaja())
        pCaja->GetAllObjetos(eTipo, objetos);
    SetObjetos(objetos);
}

static QIcon IconoEnFormula(VCMapObjeto const *pObjeto)
{
    if (pObjeto->GetTipo() != EMITipoMapObjeto::Variable)
        return GetIconoTipo(pObjeto->GetTipo());
    QString szRecurso;
    GetMimeSourceIcosTipoVariable(GetTipoVariable(pObjeto), szRecurso, GetArrayVariable(pObjeto));
    return Icono(szRecurso);
}

QVariant VCObjetosFormulaModel::data(QModelIndex const &index, int nRole) const
{
    // An invalid index has row -1, for which the list returns null, so the tests below cover it
    // too.
    VCMapObjeto const *pObjeto = GetMapObjeto(index);
    if (pObjeto && nRole == Qt::DecorationRole && index.column() == 0)
        return IconoEnFormula(pObjeto);
    if (!pObjeto || nRole != Qt::DisplayRole)
        return QVariant();
    // Only an object without a parent gets its full descriptor, and only in column 0.
    if (index.column() > 0 || pObjeto->GetObjetoPadre())
        return IdentificadorONombre(pObjeto, index.column());
    QString szDescriptor;
    pObjeto->GetFullDescriptor(szDescriptor);
    return szDescriptor;
}

void VCMapVariablesModel::SetOrigen(VCMapObjeto const *pOrigen, EMITipoVariableEditor eTipo)
{
    if (eTipo == EMITipoVariableEditor::Globales) {
        SetObjetosDeCaja(pOrigen, EMITipoMapObjeto::Variable);
        return;
    }
    QList<VCMapObjeto const *> variables;
    // A null list of local variables still leads to SetObjetos(), so the rows of an earlier origin
    // disappear.
    if (VCMapObjeto::Subcaja const *pLocales = pOrigen->GetVariablesLocales())
        std::copy(pLocales->begin(), pLocales->end(), std::back_inserter(variables));
    SetObjetos(variables);
}
