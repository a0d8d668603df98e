#pragma once
#include "model/vcobjeto.h"
#include <QHash>
#include <QVector>

// Record positions of one table in an order: the result of a search, a basket, what a list shows. Copies share their
// positions until one changes.
class VCTabladir : public VCObjeto
{
public:
    static constexpr unsigned int TamBloque = 1024;       // the room grows by so many positions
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

    // Kept in ascending order: additions go to their place. The owner sets it, and clears it when it reorders the list.
    bool EsOrdenada() const { return m_bOrdenada; }
    void SetOrdenada(bool bOrdenada) { m_bOrdenada = bOrdenada; }

    void LiberarAllBloques();                             // empty
    unsigned int Add(unsigned int nDir);                  // where it went
    unsigned int Add(unsigned int nPrimera, unsigned int nCuantas);         // consecutive ones; the place after the last
    void InsertAt(unsigned int n, unsigned int nDir);
    void RemoveAt(unsigned int n, unsigned int nCuantas);

    unsigned int BuscarPosInsertSort(unsigned int nDir) const;
    unsigned int LocalizarDir(unsigned int nDir);         // NoEsta when absent
    unsigned int DondeLaTienes(unsigned int nDir) const;  // of a list in ascending order
    bool EliminaDirSiLaTienes(unsigned int nDir);         // the same

    void Invertir();
    void Recortar(unsigned int nDesde, unsigned int nCuantas);              // keeps that window
    void Ordenar();
    bool EliminarDuplicidades();                          // whether there were any; positions 0 go too

    // These change the other list too: they sort it or take out what both have. They answer the new count.
    unsigned int Cruzar(VCTabladir &otra);
    unsigned int Anadir(VCTabladir &otra, bool bComunesDelante);
    unsigned int Quitar(VCTabladir &otra);

    bool ControlOverflow(unsigned int nCuantas);          // room for so many more
    bool ReservarBloque();
    void LiberarBloque(int nBloque);                      // one without positions

    bool LoadBinary(QDataStream &flujo) override;         // a damaged image changes nothing
    void SaveBinary(QDataStream &flujo) const override;

private:
    void CambiaOrden();
    void AseguraBloques();

    QVector<quint32> m_posiciones;
    unsigned int m_nBloques = 0;
    bool m_bOrdenada = false;
    // Where each position stands first, for lists that are searched again and again; holds the first m_nLocalizadas.
    QHash<quint32, quint32> m_lugares;
    unsigned int m_nLocalizadas = 0;
    quint64 m_nBuscadas = 0;                              // positions looked at since the order changed
};
