/*
 * Reaches the extension record of this record through the pointer field that links to the
 * extension's table. Lookups turn the table into a field and then use the masters' functions, so
 * the extension object is kept among the masters. Adding and deleting build on the lookup and tell
 * a stored extension by GetDir().
 */
#include "vcficha.h"
#include "catalogue/dictionary/tabla.h"
#include "records/vcregistro.h"

int VCFicha::LocalizaCampoPunteroParaTablaExtension(VCIdentificadorRef const &tabla)
{
    for (int i = NumeroCampos(m_pRegistro->GetMapTabla()) - 1; i >= 0; i--) {
        VCMapObjeto const *pCampo = GetMapCampo(i);
        if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::MaestroExtension && GetIDTablaEnlazada(pCampo) == tabla)
            return i;
    }
    // GetIdCampoPunteroParaTablaExtension() passes this -1 on to GetMapCampo() and counts on null
    // for it.
    return -1;
}

VCIdentificadorPrimario VCFicha::GetIdCampoPunteroParaTablaExtension(VCIdentificadorRef const &tabla)
{
    VCMapObjeto const *pCampo = GetMapCampo(LocalizaCampoPunteroParaTablaExtension(tabla));
    return pCampo ? pCampo->GetIdentificador() : VCIdentificadorPrimario();
}

VCFicha *VCFicha::GetFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla)
{
    const VCIdentificadorPrimario idCampo = GetIdCampoPunteroParaTablaExtension(tabla);
    if (idCampo.IsEmpty())
        return nullptr;
    VCFicha *pExtension = TicarMaestro(idCampo);
    // With no stored extension the caller still gets a record object, so a result other than null
    // doesn't prove that one is stored.
    return pExtension ? pExtension : GetFichaMaestro(idCampo);
}

VCFicha *VCFicha::GetLockFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion)
{
    const VCIdentificadorPrimario idCampo = GetIdCampoPunteroParaTablaExtension(tabla);
    return idCampo.IsEmpty() ? nullptr : LockTicarMaestro(idCampo, nTransaccion);
}

VCFicha *VCFicha::AltaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion)
{
    VCFicha *pExtension = GetFichaExtensionParaTablaExtension(tabla);
    if (!pExtension || pExtension->GetDir())
        return nullptr;
    QString szCodigo;
    m_pRegistro->GetCampoCodigo(szCodigo);
    // An extension is matched to its record by having the same code, so this must precede
    // Agregar().
    pExtension->m_pRegistro->SetCampoCodigo(szCodigo);
    return pExtension->Agregar(nTransaccion) ? pExtension : nullptr;
}

bool VCFicha::BajaFichaExtensionParaTablaExtension(VCIdentificadorRef const &tabla, unsigned int nTransaccion)
{
    VCFicha *pExtension = GetDir() ? GetFichaExtensionParaTablaExtension(tabla) : nullptr;
    if (!pExtension || !pExtension->GetDir() || !pExtension->Eliminar(nTransaccion))
        return false;
    // The object stays in the map of masters after the deletion and must not go on presenting the
    // deleted record.
    pExtension->Init();
    return true;
}
