/*
 * Moves the stored properties of a map object from an older layout to the one that follows it.
 * GetInfoVersion tells which data types a version had, and MigraFilas then works out where each
 * old row goes and lets the object copy the values.
 */
#include "migracion.h"
#include "model/values/vcidentificadortotal.h"
#include <QVarLengthArray>
#include <algorithm>

EMITipoDeDato const *GetInfoVersion(VCLayout const *aLayouts, int nLayouts, int nVersion, int &nFilas)
{
    // An unknown version gives a null pointer and 0 rows.
    const bool bExiste = nVersion >= 0 && nVersion < nLayouts;
    nFilas = bExiste ? aLayouts[nVersion].nFilas : 0;
    return bExiste ? aLayouts[nVersion].aeDatos : nullptr;
}

bool MigraFilas(VCLayout const *aLayouts, int nLayouts, VCMapObjeto const *pObjeto, int nVersion,
                QList<void *> &antiguos, QList<void *> &nuevos)
{
    if (nVersion < 0 || nVersion >= nLayouts)
        return false;
    VCLayout const &antiguo = aLayouts[nVersion];
    QVarLengthArray<int, 128> anIndices(antiguo.nFilas);
    for (int i = 0; i < antiguo.nFilas; i++) {
        // Both layouts number their rows by the current ones, which makes them comparable. With
        // old rows {0, 1, 3} and next rows {0, 2, 3} the indices become {0, -1, 2}; -1 marks a row
        // the next layout lacks.
        anIndices[i] = antiguo.anFilas[i];         // row in the current layout: right if there is none between
        if (nVersion + 1 < nLayouts) {
            VCLayout const &siguiente = aLayouts[nVersion + 1];
            int const *pFin = siguiente.anFilas + siguiente.nFilas;
            int const *pSitio = std::find(siguiente.anFilas, pFin, anIndices[i]);
            anIndices[i] = pSitio == pFin ? -1 : int(pSitio - siguiente.anFilas);
        }
    }
    return pObjeto->Do_MigracionBasica(ushort(nVersion), antiguos, nuevos, anIndices.constData());
}

void MigraFormulariosLista(QList<void *> const &antiguos, int nAntiguo, QList<void *> const &nuevos, int nNuevo)
{
    // Expects three consecutive rows in both lists.
    for (int i = 0; i < 3; i++) {
        ValorMigracion<VCIdentificadorTotal>(nuevos, nNuevo + i)
            = VCIdentificadorTotal(EMITipoMapObjeto::Formulario,
                                   ValorMigracion<VCIdentificadorRef>(antiguos, nAntiguo + i));
    }
}
