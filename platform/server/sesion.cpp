/*
 * Logs users in and out for the command handlers. EntraUsuario() creates a session once the
 * password has been accepted, EntraConClave() puts its key into the reply, and SaleUsuario() ends
 * the session of the request.
 */
#include "sesion.h"
#include "script/admin/vsysinfo.h"
#include "vcacceso.h"
#include "vcconexion.h"
#include "vcservidor.h"

unsigned short EntraUsuario(VCPeticion &peticion, quint8 nTipo, QByteArray &clave, quint32 &nUsuario, qint32 nInstancia)
{
    VSysInfo sistema;
    peticion.LeeCarga(0, sistema);
    const VCResultadoLogin resultado = CompruebaLogin(peticion.servidor.m_almacen, peticion.Param(0),
                                                      peticion.Param(1).toLatin1(), peticion.conexion.EsDeEstaCuenta());
    if (resultado.nError != eBien)
        return resultado.nError;
    nUsuario = resultado.nUsuario;
    // Family 0 asks for a new family, so this login doesn't join an earlier one.
    clave = peticion.servidor.m_sesiones.Crea(nTipo, nUsuario, 0, nInstancia, sistema.m_nSO, 0, sistema.m_szIdioma);
    return eBien;
}

unsigned short EntraConClave(VCPeticion &peticion, quint8 nTipo)
{
    QByteArray clave;
    quint32 nUsuario = 0;
    const unsigned short nError = EntraUsuario(peticion, nTipo, clave, nUsuario);
    if (nError == eBien)
        peticion.conexion.AddToEnvio(QString::fromLatin1(clave));
    return nError;
}

unsigned short SaleUsuario(VCPeticion &peticion)
{
    // A logout without a session counts as done.
    if (!peticion.pSesion)
        return eBien;
    // If this returns true, the session isn't ended here.
    if (peticion.servidor.m_colas.TerminaDespues(peticion.pSesion))
        return eSesionConProcesos;
    peticion.servidor.TerminaSesion(peticion.pSesion);
    return eBien;
}
