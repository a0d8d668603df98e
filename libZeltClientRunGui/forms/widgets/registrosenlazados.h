#pragma once
#include "controls/models/vclistpromodel.h"
#include "model/values/vcidentificadorprimario.h"

class VCClientFicha;

// What combo boxes and lists over the records of a linked table share. The records are read once, sorted by what is shown,
// and again when the one pointed to isn't among them.
class VCRegistrosEnlazados
{
public:
    virtual ~VCRegistrosEnlazados() = default;

    void SetFicha(VCClientFicha *pFicha);                 // selects the record that its field points to, or none
    // The record of that row becomes the one pointed to; -1 empties the field. One that can't be read changes nothing.
    void GetFicha(VCClientFicha *pFicha, int nFila);

    VCIdentificadorPrimario m_idPuntero;                  // both set once, before the first record
    VCIdentificadorPrimario m_idCampo;                    // of the linked table, shown; empty: its name or its code

protected:
    virtual int GetFila() const = 0;
    virtual void PonFila(int nFila) = 0;

    VCListProModel m_modelo;

private:
    bool Carga(VCClientFicha const &maestro);
};
