#pragma once
#include "vcruntablamemclient.h"

// Writes a record of a table in memory, with all changes that this causes in other records, in memory and on the
// server: by triggers, and in masters and details.
//
// If the write is refused, its changes in memory are undone. On the server only whole transactions can be rolled back.
// So a write without a transaction opens one if it needs the server, and a refused write rolls back the caller's
// transaction if it had changed records there.
class VCEscrituraMemoria
{
public:
    // Lock for writing to tables in memory. All these tables share it, because a write can also change masters and details
    // in other tables. A thread that has the lock can lock it again.
    struct Turno {
        Turno();
        ~Turno();
        Q_DISABLE_COPY(Turno)
    };

    VCEscrituraMemoria(VCRunTablaMemClient &tabla, unsigned int nTransaccion) : m_tabla(tabla), m_nTransaccion(nTransaccion) {}

    // Returns a code of the protocol. After eTransaccionDeshecha and eTransaccionDeshechaPorBloqueo the caller's transaction
    // has been rolled back.
    [[nodiscard]] unsigned short Haz(std::function<unsigned short(VCEscrituraRegistro &)> const &escribe);
    bool ExisteEnIndicesClaveUnica(VCRegistro &registro, QList<VCMapObjeto *> &indices);

private:
    class Alcanzada;                                      // access to the tables that a write can change
    class EnMemoria;
    class EnServidor;
    struct Apunte;
    struct Diario;
    static Diario s_diario;                               // belongs to the thread that has the Turno

    [[nodiscard]] unsigned short Intenta(std::function<unsigned short(VCEscrituraRegistro &)> const &escribe);
    unsigned int GetTransaccion();                        // opens one if there is none
    void DeshaceTransaccion();

    VCRunTablaMemClient &m_tabla;
    unsigned int m_nTransaccion;
    bool m_bPropia = false;                               // true: opened by this object
    bool m_bDeshecha = false;                             // true: an exception has ended the transaction
};
