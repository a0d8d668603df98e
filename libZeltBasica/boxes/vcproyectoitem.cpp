/*
 * Copies, loads and saves the data of an entry, and follows the parent pointers upwards to tell
 * whether it lies within a folder.
 */
#include "vcproyectoitem.h"
#include "flujo.h"
#include "vcproyectocarpeta.h"

VCProyectoItem &VCProyectoItem::operator=(VCProyectoItem const &otro)
{
    m_eTipo = otro.m_eTipo;
    m_id = otro.m_id;
    m_color = otro.m_color;
    return *this;
}

bool VCProyectoItem::LoadBinary(QDataStream &flujo)
{
    QColor color;
    flujo >> m_eTipo >> m_id;
    LeeColor(flujo, color);
    // An invalid colour leaves m_color unchanged, which in a new entry means no colour.
    if (color.isValid())
        m_color = color == QColor(0, 0, 0) ? QColor() : color;       // black means no colour
    return flujo.status() == QDataStream::Ok;
}

void VCProyectoItem::SaveBinary(QDataStream &flujo) const
{
    flujo << m_eTipo << m_id << m_color;
}

bool VCProyectoItem::EresDescendienteDe(VCProyectoCarpeta *pCarpeta)
{
    for (VCProyectoItem *p = this; p; p = p->m_pParent)
        if (p == pCarpeta)
            return true;
    return false;
}
