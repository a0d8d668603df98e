/*
 * Stores a finished run of a scheduled task and words its duration through TextoDuracion(). The
 * fields follow a version byte, in an order that LoadBinary() and SaveBinary() must share.
 */
#include "vtarearealizada.h"
#include "flujo.h"
#include "protocol/textoduracion.h"

VTareaRealizada::VTareaRealizada(VTareaRealizada const &otra)
    : VCObjeto(otra)
{
    *this = otra;
}

VTareaRealizada &VTareaRealizada::operator=(VTareaRealizada const &otra)
{
    m_nTarea = otra.m_nTarea;
    m_dtInicio = otra.m_dtInicio;
    m_dtFin = otra.m_dtFin;
    m_nResultado = otra.m_nResultado;
    return *this;
}

bool VTareaRealizada::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    flujo >> nVersion;
    if (nVersion != 0)
        return false;
    flujo >> m_nTarea;
    LeeTiempo(flujo, m_dtInicio);
    LeeTiempo(flujo, m_dtFin);
    flujo >> m_nResultado;
    return true;
}

void VTareaRealizada::SaveBinary(QDataStream &flujo) const
{
    flujo << qint8(0) << m_nTarea << m_dtInicio << m_dtFin << m_nResultado;
}

QString VTareaRealizada::secsDuracionToString() const
{
    // A run of 90 seconds gives "1 minuto 30 segs".
    return TextoDuracion("VTareaRealizada", m_dtInicio, m_dtFin, false);
}

QString VTareaRealizada::msecsDuracionToString() const
{
    // A run of 1500 ms gives "1 seg 500 msegs".
    return TextoDuracion("VTareaRealizada", m_dtInicio, m_dtFin, true);
}
