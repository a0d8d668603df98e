/*
 * Keeps one record list for each table, together with a separate flag that tells whether the table
 * was notified. GetTabladir() creates a list on first use, and both adding and loading go through
 * it. In the stream each list follows a marker and its table, and an end marker closes the
 * sequence.
 */
#include "vcmultitabladir.h"
#include "records/vctabladir.h"
#include <QDataStream>
#include <algorithm>

static constexpr qint16 nMarcaTabla = 0, nMarcaFin = 255;

VCMultiTabladir::VCMultiTabladir(VCMultiTabladir const &otra)
    : VCObjeto()
{
    // The flags of otra aren't copied: Add() marks each of its tables as notified.
    Add(&otra);
}

VCMultiTabladir::~VCMultiTabladir()
{
    qDeleteAll(m_mapTabladirs);
}

VCMultiTabladir &VCMultiTabladir::operator=(VCMultiTabladir const &otra)
{
    if (this != &otra) {
        Limpiar();
        Add(&otra);
    }
    return *this;
}

void VCMultiTabladir::Limpiar()
{
    qDeleteAll(m_mapTabladirs);
    m_mapTabladirs.clear();
    m_mapNotificados.clear();
}

VCTabladir *VCMultiTabladir::GetTabladir(VCIdentificadorPrimario const &idTabla)
{
    // A reference into the map: a missing table gets a null pointer first, and the assignment
    // below replaces it in place.
    VCTabladir *&pTabladir = m_mapTabladirs[idTabla];
    if (!pTabladir)
        pTabladir = new VCTabladir;
    return pTabladir;
}

unsigned int VCMultiTabladir::Add(VCIdentificadorPrimario const &idTabla, unsigned int nDir)
{
    return GetTabladir(idTabla)->Add(nDir);
}

void VCMultiTabladir::Add(VCIdentificadorPrimario const &idTabla, VCTabladir const *pTabladir)
{
    VCTabladir *pPropia = GetTabladir(idTabla);
    if (!pPropia->GetCuenta()) {
        *pPropia = *pTabladir;
        return;
    }
    VCTabladir copia(*pTabladir);                         // Anadir() changes its argument
    pPropia->Anadir(copia, false);
}

void VCMultiTabladir::Add(VCMultiTabladir const *pOtra)
{
    // Iterates over a copy of the map, which holds the same pointers, so that GetTabladir() can't
    // disturb the loop when pOtra is this object.
    const Tabladirs tabladirs = pOtra->m_mapTabladirs;
    for (auto it = tabladirs.begin(); it != tabladirs.end(); ++it) {
        Add(it.key(), it.value());
        SetFlagNotified(it.key(), true);
    }
}

bool VCMultiTabladir::IsEmpty() const
{
    return std::all_of(m_mapTabladirs.begin(), m_mapTabladirs.end(), [](VCTabladir const *p) { return !p->GetCuenta(); });
}

bool VCMultiTabladir::EliminarDuplicidades()
{
    bool bHabia = false;
    // With |= each list is processed; || would stop calling after the first one with duplicates.
    for (VCTabladir *pTabladir : qAsConst(m_mapTabladirs))
        bHabia |= pTabladir->EliminarDuplicidades();
    return bHabia;
}

bool VCMultiTabladir::LoadBinary(QDataStream &flujo)
{
    QMap<VCIdentificadorPrimario, VCTabladir> leidas;
    qint16 nMarca = nMarcaFin;
    // If the data ends too early, the marker is read as 0, the same as nMarcaTabla, so only the
    // status ends the loop.
    for (flujo >> nMarca; nMarca == nMarcaTabla && flujo.status() == QDataStream::Ok; flujo >> nMarca) {
        VCIdentificadorPrimario idTabla;
        flujo >> idTabla;
        leidas[idTabla].LoadBinary(flujo);
    }
    if (flujo.status() != QDataStream::Ok)
        return false;
    // Reached only after everything was read; until then the own lists are untouched.
    for (auto it = leidas.cbegin(); it != leidas.cend(); ++it)
        *GetTabladir(it.key()) = it.value();
    return true;
}

void VCMultiTabladir::SaveBinary(QDataStream &flujo) const
{
    for (auto it = m_mapTabladirs.begin(); it != m_mapTabladirs.end(); ++it) {
        // An empty list isn't sent, so LoadBinary() at the other end keeps what it has for that
        // table.
        if (!it.value()->GetCuenta())
            continue;
        flujo << nMarcaTabla << it.key();
        it.value()->SaveBinary(flujo);
    }
    flujo << nMarcaFin;
}
