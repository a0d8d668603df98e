#pragma once

class VCMapObjeto;

// The four masks by which pickers choose among fields and other sub-objects. A mask of 0 is no condition.
struct VCFiltroSubObjetos
{
    // Only fields belong to any of these.
    enum ECategoria : unsigned int {
        Objeto = 0x1, Alfabetico = 0x2, Numerico = 0x4, Fecha = 0x8, Hora = 0x10, Tiempo = 0x20, Formula = 0x40,
        Maestro = 0x100, Indirecto = 0x200, MaestroExtension = 0x400,
        Dibujo = 0x1000, Texto = 0x2000, TextoEnriquecido = 0x4000
    };
    static unsigned int GetCategorias(VCMapObjeto const *pObjeto);

    bool Admite(VCMapObjeto const *pObjeto) const;
    bool AdmiteCategorias(unsigned int nCategorias) const;

    unsigned int nFiltrosON = 0;                             // one of these categories at least
    unsigned int nFiltrosOFF = 0;                            // none of these
    unsigned int nEstilosON = 0;                             // all of these style bits
    unsigned int nEstilosOFF = 0;                            // none of these
};
