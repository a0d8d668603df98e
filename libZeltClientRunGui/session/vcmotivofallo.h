#pragma once
#include "protocol/codigos.h"
#include <QList>
#include <QString>

class VCClientFicha;

// Exists during an action of the user. Failed calls on this thread then show no messages. The object keeps the first
// failure, as the reason for the single message that the caller shows.
class VCMotivoFallo
{
public:
    VCMotivoFallo();
    ~VCMotivoFallo() { DejaDeOir(); }
    Q_DISABLE_COPY(VCMotivoFallo)

    static bool Hay();                                   // true: this thread has a VCMotivoFallo
    // Stores a failure of this thread. False: the thread has no VCMotivoFallo.
    static bool Anota(unsigned short nError, QString const &szMotivo = QString());
    static QString GetTexto(unsigned short nError);      // also for errors of a login
    unsigned short GetError() const { return m_nError; } // 0: nothing has failed
    bool EsDeRed() const;                                // the server didn't answer, or has ended the session
    // Describes why the records couldn't be saved: unique values that other records already have, or values that others
    // have saved in fields that were changed here. The next save replaces the latter.
    QString Detalla(QList<VCClientFicha *> const &fichas) const;
    void Avisa(QString const &szTexto, QString const &szDetalle = QString());          // shows szTexto and the reason
    void DejaDeOir();

private:
    VCMotivoFallo *m_pAnterior;
    bool m_bSilencioAnterior;
    bool m_bTerminado = false;
    unsigned short m_nError = 0;
    QString m_szMotivo;                                  // text of the trigger or process that has refused
};
