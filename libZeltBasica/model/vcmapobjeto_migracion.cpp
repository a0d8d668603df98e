// Reads property values that were saved in an older layout of their kind, and converts them one version at a time. Lists of
// values contain pointers to the classes of tiposdedato.h; null for types of datum that store nothing.
#include "vcmapobjeto.h"
#include "model/tiposdedato.h"

// Converts saved property values from an older version of a kind to the present one, in steps of
// one version. The values are read into temporary lists with the layout of their own version, then
// each step fills the list of the next version, and the last step writes into the object's own
// block. A layout is an array of types, one for each row. For the current version the array is
// null although the count is set, so callers must take the types from the kind's descriptor.
EMITipoDeDato const *VCMapObjeto::GetEstructuraVersion_Migracion(unsigned short nVersion, int &nPropiedades) const
{
    nPropiedades = 0;
    if (nVersion == GetMapInfoMagicVer())
        nPropiedades = Mapinfo().nPropiedades;
    else if (nVersion < GetMapInfoMagicVer() && Mapinfo().GetInfoVersion_Migracion)
        return Mapinfo().GetInfoVersion_Migracion(this, nVersion, nPropiedades);
    return nullptr;
}

// Appends one entry for each row, null included, so that an index in the list is always a row
// number. Libera() has to release the values.
void VCMapObjeto::ConstruyeDataPropiedades_Migracion(int nPropiedades, EMITipoDeDato const *aeDatos, QList<void *> &valores)
{
    for (int i = 0; i < nPropiedades; i++) {
        VCOperacionesDato const *pDato = OperacionesDato(aeDatos[i]);
        valores.append(pDato ? pDato->Copia(nullptr) : nullptr);
    }
}

void VCMapObjeto::LoadBinaryDataPropiedades_Migracion(QDataStream &flujo, int nPropiedades, EMITipoDeDato const *aeDatos,
                                                      QList<void *> &valores)
{
    // There is no test for calculated rows here. SaveBinaryDataPropiedades() doesn't write them,
    // so a layout must give them no type that reads from the stream.
    for (int i = 0; i < nPropiedades; i++) {
        if (VCOperacionesDato const *pDato = OperacionesDato(aeDatos[i]))
            pDato->Carga(flujo, valores[i]);
    }
}

static void Libera(int nPropiedades, EMITipoDeDato const *aeDatos, QList<void *> &valores)
{
    for (int i = 0; i < nPropiedades; i++) {
        if (VCOperacionesDato const *pDato = OperacionesDato(aeDatos[i]))
            pDato->Libera(valores[i]);
    }
    valores.clear();
}

bool VCMapObjeto::LoadBinaryDataPropiedadesFromVersion_Migracion(unsigned short nVersion, QDataStream &flujo)
{
    const unsigned short nActual = GetMapInfoMagicVer();
    int nPropiedades = 0;
    EMITipoDeDato const *aeDatos = GetEstructuraVersion_Migracion(nVersion, nPropiedades);
    // Refuses the current and newer versions, and an older one if the kind can't describe it.
    // Nothing has been read from the stream by then.
    if (nVersion >= nActual || (!aeDatos && !Mapinfo().GetInfoVersion_Migracion))
        return false;
    QList<void *> valores;
    ConstruyeDataPropiedades_Migracion(nPropiedades, aeDatos, valores);
    LoadBinaryDataPropiedades_Migracion(flujo, nPropiedades, aeDatos, valores);

    // From version 3 to 5, the step from 3 to 4 fills temporary values and the step from 4 to 5
    // fills the object.
    for (unsigned short nDesde = nVersion; nDesde < nActual; nDesde++) {
        int nSiguientes = 0;
        EMITipoDeDato const *aeSiguientes = GetEstructuraVersion_Migracion(nDesde + 1, nSiguientes);
        QList<void *> siguientes;
        if (nDesde + 1 < nActual)
            ConstruyeDataPropiedades_Migracion(nSiguientes, aeSiguientes, siguientes);
        else
            for (int i = 0; i < nSiguientes; i++)
                siguientes.append(GetDataPropiedad(i));              // the last step writes into the object itself
        if (Mapinfo().Do_Migracion)
            Mapinfo().Do_Migracion(this, nDesde, valores, siguientes);
        // Releases only the source of the step, which is always temporary. The pointers into the
        // object become the source after the last step, when the loop ends, so they are never
        // released.
        Libera(nPropiedades, aeDatos, valores);
        valores = siguientes;
        nPropiedades = nSiguientes;
        aeDatos = aeSiguientes;
    }
    for (int i = 0; i < Mapinfo().nPropiedades; i++) {
        if (VCOperacionesDato const *pDato = OperacionesDato(Mapinfo().aPropiedades[i].eDato))
            pDato->Compacta(HuecoPropiedad(i));
    }
    // The stream is checked only here, so after a false result the rows have already been
    // overwritten.
    return flujo.status() == QDataStream::Ok;
}

// Copies the values whose type hasn't changed. pIndices: for each old row its new number, or -1 if it
// was removed; null: the numbers are the same.
bool VCMapObjeto::Do_MigracionBasica(unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos,
                                     int const *pIndices) const
{
    int nAntiguos = 0, nNuevos = 0;
    EMITipoDeDato const *aeAntiguos = GetEstructuraVersion_Migracion(nDesde, nAntiguos);
    EMITipoDeDato const *aeNuevos = GetEstructuraVersion_Migracion(nDesde + 1, nNuevos);
    for (int i = 0; aeAntiguos && i < qMin(nAntiguos, antiguos.size()); i++) {
        // With pIndices {0, -1, 1}, row 0 stays, row 1 is dropped and row 2 becomes row 1.
        const int nNuevo = pIndices ? pIndices[i] : i;
        if (nNuevo < 0 || nNuevo >= nuevos.size())
            continue;
        // No array means that the next version is the current one.
        const EMITipoDeDato eNuevo = aeNuevos ? aeNuevos[nNuevo] : GetTipoDeDatoPropiedad(m_eTipo, nNuevo);
        VCOperacionesDato const *pDato = OperacionesDato(eNuevo);
        // A row whose type differs is left for the kind to convert.
        if (pDato && aeAntiguos[i] == eNuevo)
            pDato->Asigna(nuevos[nNuevo], antiguos[i]);
    }
    return true;
}
