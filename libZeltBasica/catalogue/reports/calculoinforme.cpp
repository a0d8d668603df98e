/*
 * Describes a calculation of a report to the catalogue. Its variable and its restart point are
 * references into the parent report, and two callbacks handle them in opposite directions: one
 * lists the objects that can be chosen, the other turns the stored identifier back into an object.
 * Both branch on the same two properties, so a new reference needs a case in each.
 */
#include "calculoinforme.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

static constexpr char const *aszModosCalculoInforme[] = {
    QT_TRANSLATE_NOOP("MapCalculoInformeModos", "Acumulado"), QT_TRANSLATE_NOOP("MapCalculoInformeModos", "Absoluto")
};
const VCTextosEnum _apszMOCalculoInformeModos("MapCalculoInformeModos", aszModosCalculoInforme);

// The candidates come from the parent report, so they are siblings of the calculation. Other
// properties add nothing to the list.
static void GetItemsPropiedadCalculoInforme(int n, VCMapObjeto *pCalculo, VCEnumList &lista)
{
    if (n == FilaCalculoInforme::Variable) {
        AddItemsHijos(pCalculo->GetObjetoPadre(), EMITipoMapObjeto::Variable, lista, false);
    } else if (n == FilaCalculoInforme::ReiniciarEn) {
        // An empty identifier means that no grouping restarts the calculation. It goes in before
        // the groupings, so it is the first choice added here.
        lista.addItem(QCoreApplication::translate("VCMapInfoCalculoInforme", ".Inicio de informe"),
                      QVariant::fromValue(VCIdentificadorPrimario()));
        AddItemsHijos(pCalculo->GetObjetoPadre(), EMITipoMapObjeto::AgrupamientoInforme, lista, false);
    }
}

static VCMapObjeto *GetObjetoPropiedadCalculoInforme(int n, VCMapObjeto const *pCalculo)
{
    VCMapObjeto const *pInforme = pCalculo->GetObjetoPadre();
    // Without a parent there is nowhere to look. Past this test n is one of the two references, so
    // the conditional below needs no third case.
    if (!pInforme || (n != FilaCalculoInforme::Variable && n != FilaCalculoInforme::ReiniciarEn))
        return nullptr;
    return n == FilaCalculoInforme::Variable ? pInforme->GetObjeto(EMITipoMapObjeto::Variable, GetVariableCalculoInforme(pCalculo))
                  : pInforme->GetObjeto(EMITipoMapObjeto::AgrupamientoInforme, GetReiniciarAgrupamientoCalculoInforme(pCalculo));
}

const VCMapinfo _MapinfoCalculoInforme = {
    .eTipo = EMITipoMapObjeto::CalculoInforme,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Cálculo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Cálculos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CALCULO"),
    .szClave = "mo_calculoinforme",
    .nMagic = 0x0F2F,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasCalculoInforme,
    .nPropiedades = int(std::size(aFilasCalculoInforme)),
    .anPosiciones = anPosicionesCalculoInforme.data(),
    .GetTablaPropiedad = GetTablaPropiedadFormulas,
    .GetItemsPropiedad = GetItemsPropiedadCalculoInforme,
    .GetObjetoPropiedad = GetObjetoPropiedadCalculoInforme,
};

bool TieneFormulaCalculoInforme(VCMapObjeto const *pCalculo) { return !GetFormulaCalculoInforme(pCalculo).IsEmpty(); }
QString GetDescripcionModoCalculoInforme(VCMapObjeto const *pCalculo) { return _apszMOCalculoInformeModos.Texto(int(GetModoCalculoInforme(pCalculo))); }
