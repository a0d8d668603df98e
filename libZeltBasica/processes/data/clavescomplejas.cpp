#include "clavescomplejas.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "records/clavesbusqueda.h"
#include "records/vcclavespalabras.h"
#include "records/vckeydirarray.h"
#include "records/vcregistro.h"
#include "vcfichadatos.h"
#include <QtEndian>

namespace {
// The field at the end of a path. nCampo: -1 if the field, or a master on the way, doesn't exist.
struct VCFinDeRuta
{
    VCFinDeRuta(VCFichaDatos &ficha, VCFormula const &ruta)
        : tramo(ficha.SigueRuta(ruta.GetTextoCompacto().mid(1)))
        , nCampo(tramo.bEntera && !tramo.idCampo.IsEmpty() ? tramo.GetNumeroCampo() : -1)
    {
    }
    const VCFichaDatos::VCTramoRuta tramo;
    const int nCampo;
};
}

// Returns the number of the record to which the entries lead; 0 if there is none.
static unsigned int GetDestinoIC(VCMapObjeto const *pIndice, VCFichaDatos &ficha)
{
    if (GetTablaPrimariaIndiceComplejo(pIndice) == GetTablaBusquedasIndiceComplejo(pIndice))
        return ficha.GetDir();
    if (!GetCampoResolucionDirIndiceComplejo(pIndice))
        return 0;
    const VCFinDeRuta fin(ficha, LeeResolucionDirIndiceComplejo(pIndice));
    VCFicha const *pDestino = fin.nCampo >= 0 ? fin.tramo.pFicha->TicarMaestro(fin.tramo.idCampo) : nullptr;
    return pDestino ? pDestino->GetDir() : 0;
}

static QString GetTextoParteIC(VCMapObjeto const *pParte, VCFichaDatos &ficha)
{
    if (GetModoParteIndiceComplejo(pParte) == EMIModoParteIndice::Formula)
        return ficha.m_pCalculador->Calcular(GetFormulaParteIndiceComplejo(pParte)).GetTexto();
    const VCFinDeRuta fin(ficha, LeeCampoParteIndiceComplejo(pParte));
    QString szTexto;
    if (fin.nCampo < 0)
        return szTexto;
    fin.tramo.pFicha->GetCampo(fin.nCampo, szTexto);
    VCCampoObjeto const *pObjeto = fin.tramo.pFicha->m_pRegistro->GetCampoObjeto(fin.tramo.idCampo);
    if (pObjeto && pObjeto->GetTipo() == EMITipoCampoObjeto::TextoEnriquecido)
        pObjeto->GetTextoPlano(szTexto);
    return szTexto;
}

// Appends a part to the key, with its full length. False: the record has no value there.
static bool PonParteIC(VCMapObjeto const *pParte, VCFichaDatos &ficha, QByteArray &clave)
{
    const VCFormaValor forma = GetFormaParteComplejo(pParte);
    const bool bConvierte = GetConversionParteIndiceComplejo(pParte) != EMIConversionParteIndice::Ninguna;
    QByteArray bytes(forma.nLongitud, '\0');
    bool bHay = false;
    if (GetModoParteIndiceComplejo(pParte) == EMIModoParteIndice::Formula) {
        const VCDato dato = ficha.m_pCalculador->Calcular(GetFormulaParteIndiceComplejo(pParte));
        EmpaquetaDato(dato, forma, bytes.data(), true);
        bHay = !dato.IsEmpty();
    } else if (const VCFinDeRuta fin(ficha, LeeCampoParteIndiceComplejo(pParte)); fin.nCampo >= 0) {
        if (bConvierte)
            EmpaquetaDato(GetTextoParteIC(pParte, ficha), forma, bytes.data(), true);
        else
            fin.tramo.pFicha->m_pRegistro->GetCampoBuffer(fin.nCampo, bytes);
        bHay = !fin.tramo.pFicha->IsEmpty(fin.nCampo);
    }
    clave += bytes.leftJustified(forma.nLongitud, '\0', true);
    return bHay;
}

void CalcularClavesIC(VCMapObjeto const *pIndice, VCFichaDatos &ficha, VCKeydirArray &claves)
{
    claves.RemoveAll();
    VCFormula const &condicion = GetCondicionIndiceComplejo(pIndice);
    const unsigned int nDestino = condicion.IsEmpty() || ficha.m_pCalculador->SeCumple(condicion) ? GetDestinoIC(pIndice, ficha) : 0;
    if (nDestino == 0)
        return;
    const EMITipoIndice eTipo = claves.GetTipoIndice();
    const int nPartes = NumeroPartesIndiceComplejo(pIndice);
    if (eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras) {
        VCClavesPalabras palabras(pIndice, claves, nDestino);
        for (int i = 0; i < nPartes; i++)
            palabras.Pon(GetTextoParteIC(GetParteIndiceComplejo(pIndice, i), ficha));
        return;
    }
    // With alternative keys, adds an entry for each one that has a value, followed by the common parts. Otherwise adds one
    // entry. Only an index that accepts equal keys has entries without any value.
    const bool bAlternativas = eTipo == EMITipoIndice::MultiplesClaves;
    const int nAlternativas = bAlternativas ? qBound(1, int(GetNumeroClavesIndiceComplejo(pIndice)), nPartes) : 1;
    for (int k = 0; k < qMin(nAlternativas, nPartes); k++) {
        QByteArray clave;
        bool bHay = PonParteIC(GetParteIndiceComplejo(pIndice, k), ficha, clave);
        for (int i = nAlternativas; i < nPartes; i++)
            bHay |= PonParteIC(GetParteIndiceComplejo(pIndice, i), ficha, clave) && !bAlternativas;
        if (!bHay && eTipo != EMITipoIndice::AceptaRepetidas)
            continue;
        clave = clave.leftJustified(claves.GetKeylen(), '\0', true);
        if (eTipo != EMITipoIndice::ClaveUnica)           // equal keys are distinguished by their record numbers
            qToBigEndian<quint32>(nDestino, clave.data() + clave.size() - 4);
        claves.Add(clave.constData(), nDestino);
    }
}
