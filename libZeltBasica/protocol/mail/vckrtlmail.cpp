/*
 * Copies a message and carries it through a binary stream, where the order of the fields is the
 * format: LoadBinary() and SaveBinary() must change together, and a new field belongs in operator=
 * too.
 */
#include "vckrtlmail.h"
#include "flujo.h"

VCKrtlMail::VCKrtlMail(VCKrtlMail const &otro)
    : VCObjeto(otro)
{
    *this = otro;
}

VCKrtlMail &VCKrtlMail::operator=(VCKrtlMail const &otro)
{
    m_remitente = otro.m_remitente;
    m_destinatario = otro.m_destinatario;
    m_dtFecha = otro.m_dtFecha;
    m_nTipo = otro.m_nTipo;
    m_szAsunto = otro.m_szAsunto;
    m_szTexto = otro.m_szTexto;
    return *this;
}

// The result is true even if the stream ended early; that shows in the status of flujo.
bool VCKrtlMail::LoadBinary(QDataStream &flujo)
{
    flujo >> m_remitente >> m_destinatario;
    LeeTiempo(flujo, m_dtFecha);
    flujo >> m_nTipo >> m_szAsunto >> m_szTexto;
    return true;
}

void VCKrtlMail::SaveBinary(QDataStream &flujo) const
{
    flujo << m_remitente << m_destinatario << m_dtFecha << m_nTipo << m_szAsunto << m_szTexto;
}

QDataStream &operator>>(QDataStream &flujo, VCKrtlMail &mail)
{
    mail.LoadBinary(flujo);
    return flujo;
}

QDataStream &operator<<(QDataStream &flujo, VCKrtlMail const &mail)
{
    mail.SaveBinary(flujo);
    return flujo;
}
