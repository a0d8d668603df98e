// Instructions of the client that also work in the background: rebuilding tables, opening documents.
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/procesadorclient.h"
#include "records/vcmainsucursalrundata.h"
#include <QDesktopServices>
#include <QFileInfo>
#include <QUrl>
#include <QWidget>

// For instructions that stored processes can contain, but that do nothing.
static void EjecutaSinEfecto(VCProcesador &, VCMapObjeto const *) {}

// The function to call is a template argument, so each instance is a plain function with the
// signature that the table requires.
template <bool (VCMainSucursalRunData::*regenera)(VCIdentificadorPrimario const &, bool, QWidget *)>
static void EjecutaRegenerar(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCIdentificadorPrimario idTabla;
    // GetDatos() also fills idTabla, on which the next test and the call depend.
    VCAccesoDatos *pDatos = ProcesadorClient_GetSucursal(&proceso)->GetDatos(GetReferenciaInstruccion(pInstr, 1), idTabla);
    bool bHecho = false;
    if (pDatos && pDatos->GetMapTabla(idTabla)) {
        // A null parent also turns off the flag passed below. This happens in a process without an
        // interface, but also in one that has an interface and no parent widget.
        QWidget *pParent = proceso.HayInterfaz() ? proceso.GetProcesadorPrincipal()->m_pParentWidget.data() : nullptr;
        const auto cursor = proceso.CursorNormal();
        bHecho = (static_cast<VCMainSucursalRunData *>(pDatos)->*regenera)(idTabla, pParent != nullptr, pParent);
    }
    GuardaRetorno(proceso, pInstr, 2, bHecho);
}

static void EjecutaDocumento(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szDocumento = CalculaTextoOpcional(proceso, pInstr, 1);
    const QFileInfo fichero(szDocumento);                 // a file name can contain what a URL can't
    // An existing file comes first: read as a URL, "a#2.pdf" would be split into the path "a" and
    // the fragment "2.pdf". The absolute path makes relative names work too.
    const QUrl url = fichero.exists() ? QUrl::fromLocalFile(fichero.absoluteFilePath()) : QUrl(szDocumento);
    GuardaRetorno(proceso, pInstr, 2, QDesktopServices::openUrl(url));
}

using C = EMIComandoInstruccion;
// The row without effect is needed: a command that has no function here makes
// ProcesadorClient_EjecutarInstruccion return false, as if it were unknown.
static const VCFilaInstruccion<VCProcesador> aFilasObjetos[] = {
    {C::RegenerarIndicesTodasTablas, EjecutaSinEfecto},
    {C::RegenerarDatosTabla, EjecutaRegenerar<&VCMainSucursalRunData::RegenerarDatosTabla>},
    {C::RegenerarIndicesTabla, EjecutaRegenerar<&VCMainSucursalRunData::RegenerarIndicesTabla>},
    {C::EjecutarDocumento, EjecutaDocumento},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesObjetosClient;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesObjetosClient(aFilasObjetos);
