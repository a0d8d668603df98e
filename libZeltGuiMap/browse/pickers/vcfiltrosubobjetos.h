#pragma once

class VCMapObjeto;

// Four masks that filter fields and other sub-objects. A mask of 0 lets everything pass.
struct VCFiltroSubObjetos
{
    // Categories of fields. Other objects have none.
    enum ECategoria : unsigned int {
        Objeto = 0x1, Alfabetico = 0x2, Numerico = 0x4, Fecha = 0x8, Hora = 0x10, Tiempo = 0x20, Formula = 0x40,
        Maestro = 0x100, Indirecto = 0x200, MaestroExtension = 0x400,
        Dibujo = 0x1000, Texto = 0x2000, TextoEnriquecido = 0x4000
    };
    static unsigned int GetCategorias(VCMapObjeto const *pObjeto);

    bool Admite(VCMapObjeto const *pObjeto) const;
    bool AdmiteCategorias(unsigned int nCategorias) const;

    unsigned int nFiltrosON = 0;                             // must be in at least one of these categories
    unsigned int nFiltrosOFF = 0;                            // must be in none of these categories
    unsigned int nEstilosON = 0;                             // must have all of these style bits
    unsigned int nEstilosOFF = 0;                            // must have none of these style bits
};
