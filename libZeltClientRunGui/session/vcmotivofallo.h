#pragma once
#include "protocol/codigos.h"
#include <QList>
#include <QString>

class VCClientFicha;

// Around one thing that a user asks for: the calls of this thread that fail meanwhile are no box each. The first one is kept as
// the reason, for the one box that the asker shows.
class VCMotivoFallo
{
public:
    VCMotivoFallo();
    ~VCMotivoFallo() { DejaDeOir(); }
    Q_DISABLE_COPY(VCMotivoFallo)

    static bool Hay();                                   // somebody is listening in this thread
    static bool Anota(unsigned short nError, QString const &szMotivo = QString());            // false: nobody is listening in this thread
    static QString GetTexto(unsigned short nError);      // also of a login's
    unsigned short GetError() const { return m_nError; } // 0: nothing has failed
    bool EsDeRed() const;                                // the server didn't answer, or has ended the session
    // Of the records that could not be saved: the contents that others have already, or what others have saved in the fields that
    // are changed here. The next save replaces that.
    QString Detalla(QList<VCClientFicha *> const &fichas) const;
    void Avisa(QString const &szTexto, QString const &szDetalle = QString());          // the box, with the reason below that; listens no more
    void DejaDeOir();

private:
    VCMotivoFallo *m_pAnterior;
    bool m_bSilencioAnterior;
    bool m_bTerminado = false;
    unsigned short m_nError = 0;
    QString m_szMotivo;                                  // in the words of the trigger or process that refused
};
