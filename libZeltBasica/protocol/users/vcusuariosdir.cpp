/*
 * Keeps one list of owned users and two maps that point to the same objects. Loading and adding
 * both go through appendUsuario, which fills all three; clear deletes the users and empties all
 * three.
 */
#include "vcusuariosdir.h"
#include "flujo.h"
#include <memory>

VCUsuariosDir::~VCUsuariosDir()
{
    clear();
}

void VCUsuariosDir::clear()
{
    qDeleteAll(m_aUsuarios);
    m_aUsuarios.clear();
    m_aPorID.clear();
    m_aPorNombre.clear();
}

void VCUsuariosDir::appendUsuario(VCUsuariosEntry *pEntrada)
{
    m_aUsuarios.append(pEntrada);
    // The maps keep the id and name of this moment: an entry changed later is still found under
    // its old ones.
    m_aPorID.insert(pEntrada->m_nID, pEntrada);
    m_aPorNombre.insert(pEntrada->m_szNombre, pEntrada);
}

VCUsuariosEntry *VCUsuariosDir::AddUsuario(VCUsuariosEntry const &entrada)
{
    appendUsuario(new VCUsuariosEntry(entrada));
    return m_aUsuarios.last();
}

bool VCUsuariosDir::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    qint32 nEntradas = 0;
    if (!VCObjeto::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    if (nVersion != 0)
        return false;
    flujo >> nEntradas;
    for (qint32 i = 0; i < nEntradas; i++) {
        // Owned here until it is fully read, so a failed entry is deleted; those before it stay in
        // the directory.
        auto pEntrada = std::make_unique<VCUsuariosEntry>();
        if (!pEntrada->LoadBinary(flujo) || flujo.status() != QDataStream::Ok)
            return false;
        appendUsuario(pEntrada.release());
    }
    return true;
}

void VCUsuariosDir::SaveBinary(QDataStream &flujo) const
{
    VCObjeto::SaveBinary(flujo);
    flujo << qint8(0) << qint32(m_aUsuarios.size());
    for (VCUsuariosEntry const *pEntrada : m_aUsuarios)
        pEntrada->SaveBinary(flujo);
}
