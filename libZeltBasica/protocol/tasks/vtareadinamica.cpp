/*
 * Holds the data of one background run, stores it, and words the messages about it.
 * GetAvisoDeEspera() depends only on the result passed to it, but GetAvisoDeFallo() takes its
 * reason from m_nError. LoadBinary() and SaveBinary() must keep the same field order.
 */
#include "vtareadinamica.h"
#include "flujo.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/textoduracion.h"
#include "protocol/vcresultado.h"

// The assignment copies the fields, so a new one has to be added only there.
VTareaDinamica::VTareaDinamica(VTareaDinamica const &otra)
    : VCObjeto(otra)
{
    *this = otra;
}

VTareaDinamica &VTareaDinamica::operator=(VTareaDinamica const &otra)
{
    m_szTexto = otra.m_szTexto;
    m_nNumero1 = otra.m_nNumero1;
    m_nNumero2 = otra.m_nNumero2;
    m_proceso = otra.m_proceso;
    m_dtInicio = otra.m_dtInicio;
    m_dtFin = otra.m_dtFin;
    m_nError = otra.m_nError;
    return *this;
}

QString VTareaDinamica::GetAvisoDeEspera(VCResultado const &fin)
{
    // The class is checked before the code, and whatever matches neither is reported as a server
    // that doesn't respond.
    return fin.GetClase() == VCResultado::Ocupado ? tr("Necesita una ficha que está en uso: se hará en cuanto quede libre.")
        : fin.GetCodigo() == eErrorEscritura      ? tr("El disco del servidor está lleno: se hará en cuanto haya sitio.")
                                                  : tr("El servidor no responde: se hará en cuanto responda.");
}

QString VTareaDinamica::GetAvisoDeFallo(bool bAMedias) const
{
    return (bAMedias ? tr("Se ha quedado a medias: %1") : tr("No se ha hecho: %1")).arg(VCKrtlBlockingSocket::GetMensajeError(m_nError));
}

bool VTareaDinamica::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    // Another version is refused before a field has changed.
    if (nVersion != 0)
        return false;
    flujo >> m_szTexto >> m_nNumero1 >> m_nNumero2;
    m_proceso.LoadBinary(flujo);
    LeeTiempo(flujo, m_dtInicio);
    LeeTiempo(flujo, m_dtFin);
    flujo >> m_nError;
    return true;
}

void VTareaDinamica::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_szTexto << m_nNumero1 << m_nNumero2;
    m_proceso.SaveBinary(flujo);
    flujo << m_dtInicio << m_dtFin << m_nError;
}

QString VTareaDinamica::secsDuracionToString() const
{
    // Empty while the process runs, as m_dtFin is still null.
    return TextoDuracion("VTareaDinamica", m_dtInicio, m_dtFin, false);
}

QString VTareaDinamica::msecsDuracionToString() const
{
    return TextoDuracion("VTareaDinamica", m_dtInicio, m_dtFin, true);
}
