#pragma once
#include "controls/models/vclistpromodel.h"
#include "model/values/vcidentificadorprimario.h"

class VCClientFicha;

// Common part of the combo boxes and lists that show all records of a linked table. The records are read once, sorted by
// the shown field, and again if the record to which the field points isn't among them.
class VCRegistrosEnlazados
{
public:
    virtual ~VCRegistrosEnlazados() = default;

    void SetFicha(VCClientFicha *pFicha);                 // selects the record to which pFicha points, or none
    // Makes the pointer field of pFicha point to the record of that row; -1: empties the field. Leaves the
    // field unchanged if the record can't be read.
    void GetFicha(VCClientFicha *pFicha, int nFila);

    VCIdentificadorPrimario m_idPuntero;                  // set this and the next before the first SetFicha()
    VCIdentificadorPrimario m_idCampo;                    // shown field of the linked table; empty: its name or code

protected:
    virtual int GetFila() const = 0;
    virtual void PonFila(int nFila) = 0;

    VCListProModel m_modelo;

private:
    bool Carga(VCClientFicha const &maestro);
};
