#pragma once
#include "model/vcobjeto.h"
#include <QHash>
#include <QVector>

// A list of record numbers (dirs) of one table: the result of a search, a basket, the records that a list shows.
// Copies share their memory until one of them changes.
class VCTabladir : public VCObjeto
{
public:
    static constexpr unsigned int TamBloque = 1024;       // the capacity grows by so many record numbers
    static constexpr unsigned int NoEsta = 0xFFFFFFFF;

    VCTabladir() = default;
    VCTabladir(VCTabladir const &otra);
    using VCObjeto::operator=;
    VCTabladir &operator=(VCTabladir const &otra);

    unsigned int GetCuenta() const { return unsigned(m_posiciones.size()); }
    unsigned int GetCapacidad() const { return m_nBloques * TamBloque; }
    unsigned int GetDir(unsigned int n) const { return m_posiciones.at(int(n)); }
    quint32 const *begin() const { return m_posiciones.constBegin(); }
    quint32 const *end() const { return m_posiciones.constEnd(); }

    // True: the list is in ascending order, and Add() inserts new numbers at their place. The list's owner sets
    // this, and clears it before changing the order.
    bool EsOrdenada() const { return m_bOrdenada; }
    void SetOrdenada(bool bOrdenada) { m_bOrdenada = bOrdenada; }

    void LiberarAllBloques();                             // removes all record numbers
    unsigned int Add(unsigned int nDir);                  // returns the place in the list
    unsigned int Add(unsigned int nPrimera, unsigned int nCuantas);         // consecutive numbers; returns the place after them
    void InsertAt(unsigned int n, unsigned int nDir);
    void RemoveAt(unsigned int n, unsigned int nCuantas);

    unsigned int BuscarPosInsertSort(unsigned int nDir) const;
    unsigned int LocalizarDir(unsigned int nDir);         // NoEsta if not found
    unsigned int DondeLaTienes(unsigned int nDir) const;  // only for a list in ascending order
    bool EliminaDirSiLaTienes(unsigned int nDir);         // only for a list in ascending order

    void Invertir();
    void Recortar(unsigned int nDesde, unsigned int nCuantas);              // keeps only this part
    void Ordenar();
    bool EliminarDuplicidades();                          // true: some were removed. Also sorts the list and removes 0

    // These also change the other list: they sort it, or remove the record numbers that both
    // have. They return the new count of this list.
    unsigned int Cruzar(VCTabladir &otra);
    unsigned int Anadir(VCTabladir &otra, bool bComunesDelante);
    unsigned int Quitar(VCTabladir &otra);

    bool ControlOverflow(unsigned int nCuantas);          // makes room for nCuantas more
    bool ReservarBloque();
    void LiberarBloque(int nBloque);                      // only if the block is empty

    bool LoadBinary(QDataStream &flujo) override;         // false: damaged data; the list stays unchanged
    void SaveBinary(QDataStream &flujo) const override;

private:
    void CambiaOrden();
    void AseguraBloques();

    QVector<quint32> m_posiciones;
    unsigned int m_nBloques = 0;
    bool m_bOrdenada = false;
    // The first place of each record number, for lists that are searched often. Contains
    // the first m_nLocalizadas places of the list.
    QHash<quint32, quint32> m_lugares;
    unsigned int m_nLocalizadas = 0;
    quint64 m_nBuscadas = 0;                              // numbers compared since the order changed
};
