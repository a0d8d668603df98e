/*
 * Collects the fields and formulas that the keys of an index depend on and hashes them, so that
 * definitions can be compared. The constructor starts from the index's condition and parts;
 * AnadeCampo and AnadeFormula call each other to follow computed fields down to the fields that
 * they read. GetFirma writes the result in the order in which it was collected, so a change to
 * that order changes the hash.
 */
#include "vcorigenclaves.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/tabla.h"
#include "flujo.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include <QCryptographicHash>

VCOrigenClaves::VCOrigenClaves(VCMapObjeto const *pIndice)
    : m_pIndice(pIndice), m_pTabla(pIndice->GetObjetoPadre())
{
    AnadeFormula(GetCondicionParaIndexar(pIndice));
    for (int i = 0; i < NumeroPartesIndice(pIndice); i++) {
        VCMapObjeto const *pParte = GetParteIndice(pIndice, i);
        AnadeCampo(GetCampoParte(pParte));
        if (GetModoParteIndice(pParte) == EMIModoParteIndice::Formula)
            AnadeFormula(GetFormulaParte(pParte));
    }
}

void VCOrigenClaves::AnadeCampo(VCIdentificadorPrimario const &idCampo)
{
    const int nCampo = VCFormatoTabla::De(m_pTabla).GetNumeroCampo(idCampo);
    if (nCampo < 0 || m_campos.contains(nCampo))
        return;
    // Appended before its formula is followed: if fields 3 and 5 are computed from each other, the
    // second visit to 3 finds it in m_campos and the recursion ends.
    m_campos.append(nCampo);
    if (EsCampoFormula(GetTipoCampo(m_pTabla, nCampo)))
        AnadeFormula(GetFormulaCampo(GetCampo(m_pTabla, nCampo)));
}

void VCOrigenClaves::AnadeFormula(VCFormula const &formula)
{
    if (formula.IsEmpty())
        return;
    // Keeps a pointer, so the formula must live as long as this object uses it.
    m_formulas.append(&formula);
    for (VCIdentificadorPrimario const &idCampo : formula.GetCampos())
        AnadeCampo(idCampo);
}

bool VCOrigenClaves::EsInestable() const
{
    return std::any_of(m_formulas.begin(), m_formulas.end(), [](VCFormula const *pFormula) { return !pFormula->DependeSoloDeCampos(); });
}

QByteArray VCOrigenClaves::GetFirma(std::function<VCIdentificadorPrimario(int)> const &nombre) const
{
    VCFormatoTabla const &formato = VCFormatoTabla::De(m_pTabla);
    QByteArray datos;
    VCFlujo flujo(&datos, QIODevice::WriteOnly);
    flujo << qint8(GetTipoIndice(m_pIndice)) << quint8(GetNumeroClavesIndice(m_pIndice)) << LeeListaNegraIndice(m_pIndice)
          << HayCondicionParaIndexar(m_pIndice);
    for (int i = 0; i < NumeroPartesIndice(m_pIndice); i++) {
        VCMapObjeto const *pParte = GetParteIndice(m_pIndice, i);
        // The field is written as its position in m_campos, so the value doesn't depend on the
        // order of the table's fields. Example: with m_campos {4, 2}, a part on field 2 writes 1.
        // A field that the table doesn't have gives -1.
        flujo << qint8(GetModoParteIndice(pParte)) << qint8(GetConversionParteIndice(pParte)) << GetLongitudRealParte(pParte)
              << quint8(GetDecimalesParteIndice(pParte)) << GetSignoParteIndice(pParte)
              << m_campos.indexOf(formato.GetNumeroCampo(GetCampoParte(pParte)));
    }
    for (int nCampo : m_campos) {
        VCFormatoCampo const &campo = formato.GetCampo(nCampo);
        flujo << nombre(nCampo) << qint8(campo.eTipo) << campo.nLongitud << campo.nDecimales << campo.bSigno;
    }
    VCCalculador calculador(m_pTabla);
    for (VCFormula const *pFormula : m_formulas) {
        flujo << pFormula->GetFormula();
        QList<VCMapObjeto const *> objetos;
        calculador.GetMainObjetosFormula(*pFormula, objetos);
        for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
            if (pObjeto->GetTipo() == EMITipoMapObjeto::Constante)
                flujo << pObjeto->GetNombre();           // the value of a constant is its name
        }
    }
    return QCryptographicHash::hash(datos, QCryptographicHash::Sha256);
}
