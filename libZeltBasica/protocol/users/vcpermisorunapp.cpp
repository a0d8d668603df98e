/*
 * Copies a permission and stores it as the base object's data, a format byte and three values.
 * LoadBinary reads them in the order in which SaveBinary writes them, and refuses a format other
 * than 0 before it changes a field of its own.
 */
#include "vcpermisorunapp.h"
#include <QDataStream>

VCPermisoRunApp::VCPermisoRunApp(VCPermisoRunApp const &otro)
    : VCObjeto(otro), m_nInstancia(otro.m_nInstancia), m_nValor(otro.m_nValor), m_id(otro.m_id)
{
}

VCPermisoRunApp &VCPermisoRunApp::operator=(VCPermisoRunApp const &otro)
{
    m_nInstancia = otro.m_nInstancia;
    m_nValor = otro.m_nValor;
    m_id = otro.m_id;
    return *this;
}

bool VCPermisoRunApp::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    if (!VCObjeto::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    if (nVersion != 0)
        return false;
    flujo >> m_nInstancia >> m_nValor >> m_id;
    return true;
}

void VCPermisoRunApp::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    flujo << qint8(0) << m_nInstancia << m_nValor << m_id;
}
