#pragma once
#include "vcficheroscript.h"
#include <QTextStream>

// The script class VTextFile: reads and writes text, in an encoding that the script can choose. error() reports failed
// writes, and letters that the encoding doesn't have, until unsetError() is called.
class VTextFile : public VCFicheroScript
{
    Q_OBJECT
public:
    explicit VTextFile(QString const &szSenda) : VCFicheroScript(szSenda), m_flujo(&m_fichero) {}

    bool open(uint nMode) override;
    uint error() const override;
    void unsetError() override;

public slots:
    void close();
    void flush() { m_flujo.flush(); }
    void write(QString const &szText);
    QString readAll();
    QString readLine(qlonglong nMaxlen = 0) { return m_flujo.readLine(qMax(0LL, nMaxlen)); }
    bool atEnd() const { return m_flujo.atEnd(); }
    qlonglong pos() const { return m_flujo.pos(); }
    bool seek(qlonglong nOffset) { return m_flujo.seek(nOffset); }
    QString codec() const;
    void setCodec(QString const &szCodecName);

private:
    QTextStream m_flujo;
    bool m_bCodificacionElegida = false;
    bool m_bLetrasPerdidas = false;
};

void registerVTextFileClass(QScriptEngine *pMotor);
