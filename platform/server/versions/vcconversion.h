#pragma once
#include "vccatalogo.h"
#include <QHash>
#include <QStringList>

class VCAlmacen;
class VCFichas;
class VCMapObjeto;

// A stored table, with the map object by which its records were written.
struct VCTablaContinuada {
    quint32 nNumero = 0;
    qint32 nInstancia = 0;
    QString szNombre;
    std::shared_ptr<VCMapObjeto> pImagen;
};

// Maps tables in the registry to the stored tables that they continue. juntas: instances that get new versions together,
// because a table may have been moved to another box.
using VCContinuadas = QHash<VCMapObjeto const *, VCTablaContinuada>;
VCContinuadas GetContinuadas(VCAlmacen &almacen, QList<VCInstanciaServidor> const &juntas);

// Converts the stored tables of a data instance to its box in the registry, each from the version by which its records were
// written. Tables that are no longer in the box keep their records.
class VCConversion
{
public:
    VCConversion(VCAlmacen &almacen, VCFichas &fichas, VCInstanciaServidor const &instancia, VCContinuadas const &continuadas);

    bool CambiaFichas() const;               // true: records must be rewritten
    // The caller must have a VCEscritura. Call TomaTablas() for all instances before the first Aplica(). If Aplica()
    // returns failures, such as a value that doesn't fit or a repeated key, the VCEscritura must be rolled back.
    void TomaTablas();
    QStringList Aplica();

private:
    struct Tabla {
        VCMapObjeto const *pNueva = nullptr;             // in the registry
        std::shared_ptr<VCMapObjeto> pVieja;             // table by which the records were written; null: no records
        quint32 nNumero = 0;                             // number in the database; at first 0 for a new table
        bool bTomada = false;                            // true: stored under another name or instance
        qint32 nDesde = 0;                               // instance from which it was moved; 0: this one
        QList<int> campos;                               // place of the old field for each new one, or -1
        QList<bool> enBruto;                             // for each new field: its bytes stay as they are
        bool bConvierte = false;
    };
    Tabla Compara(VCMapObjeto const *pNueva, VCTablaContinuada const &guardada) const;
    void Corresponde(Tabla &tabla) const;
    void PasaContenidos(Tabla const &tabla);
    void GuardaImagen(Tabla &tabla);
    void PasaFichas(Tabla const &tabla);
    void PasaIndices(Tabla const &tabla);

    VCAlmacen &m_almacen;
    VCFichas &m_fichas;
    const VCInstanciaServidor m_instancia;
    QList<Tabla> m_tablas;
    QStringList m_fallos;
};
