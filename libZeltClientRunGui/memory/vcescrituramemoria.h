#pragma once
#include "vcruntablamemclient.h"

// One write to a table in memory, with all that its triggers, masters and plural links bring about, there and on the server.
//
// A refused one leaves nothing in memory. On the server only a whole transaction can be taken back: so one is opened for a write
// that comes without, and the caller's is undone when the write had changed masters or plural records there.
class VCEscrituraMemoria
{
public:
    // One thread at a time writes, whatever the table: a detail reaches its master, and a master its details. It may take the turn again.
    struct Turno {
        Turno();
        ~Turno();
        Q_DISABLE_COPY(Turno)
    };

    VCEscrituraMemoria(VCRunTablaMemClient &tabla, unsigned int nTransaccion) : m_tabla(tabla), m_nTransaccion(nTransaccion) {}

    // The protocol's code; after 30 and 51 the caller's transaction is undone.
    [[nodiscard]] unsigned short Haz(std::function<unsigned short(VCEscrituraRegistro &)> const &escribe);
    bool ExisteEnIndicesClaveUnica(VCRegistro &registro, QList<VCMapObjeto *> &indices);

private:
    class Alcanzada;                                      // tables as the rules of writing see them
    class EnMemoria;
    class EnServidor;
    struct Apunte;
    struct Diario;
    static Diario s_diario;                               // of the thread that has the turn

    [[nodiscard]] unsigned short Intenta(std::function<unsigned short(VCEscrituraRegistro &)> const &escribe);
    unsigned int GetTransaccion();                        // opens one when there is none
    void DeshaceTransaccion();

    VCRunTablaMemClient &m_tabla;
    unsigned int m_nTransaccion;
    bool m_bPropia = false;                               // opened here
    bool m_bDeshecha = false;                             // an exception has ended it
};
