#pragma once
#include <QObject>
#include <QPointer>
#include <QStringList>
#include <QVector>

class QIODevice;
class QScriptEngine;
class QTextCodec;
class QXmlStreamWriter;
class VCKorlanRegisterListObjectForScript;

// The script class VXmlWriter: writes a list as XML, with an element for each record, and in it an element for each column.
class VXmlWriter : public QObject
{
    Q_OBJECT
public:
    explicit VXmlWriter(VCKorlanRegisterListObjectForScript *pLista, QObject *pParent = nullptr);
    ~VXmlWriter() override;
    void clear();                                         // resets all settings except encoding and formatting

public slots:
    QString codec() const;
    void setCodec(QString const &szCodecName);            // an unknown one is ignored
    void setDocType(QString const &szType) { m_szTipo = szType; }
    void setAutoFormatting(bool bSet) { m_bFormato = bSet; }
    void setAutoFormattingIndent(int nSpacesOrTabs) { m_nSangria = qBound(-256, nSpacesOrTabs, 256); }       // negative: tabs
    void addInitialTag(QString const &szTag) { m_aszIniciales.append(szTag); }
    void setRowTag(QString const &szTag) { m_szFila = szTag; }
    void addField(QString const &szTag, QString const &szIdCampoCompuesto) { m_columnas.append({szTag, szIdCampoCompuesto, true}); }
    void addFormula(QString const &szTag, QString const &szFormula) { m_columnas.append({szTag, szFormula, false}); }

    // False or an empty text if writing fails, for example because the encoding doesn't have a
    // letter. An existing file is then kept, unless its folder accepts no new file.
    bool writeFile(QString const &szPath);
    QString writeToString();

private:
    struct Columna
    {
        QString szElemento;
        QString szOrigen;
        bool bCampo;                                      // false: szOrigen is a formula
    };
    bool Escribe(QIODevice &destino);
    bool EscribeFilas(QXmlStreamWriter &xml);

    QPointer<VCKorlanRegisterListObjectForScript> m_pLista;
    QTextCodec *m_pCodec;
    bool m_bFormato = true;
    int m_nSangria = 4;
    QString m_szTipo;
    QStringList m_aszIniciales;
    QString m_szFila;
    QVector<Columna> m_columnas;
};

void registerVXmlWriterClass(QScriptEngine *pMotor);
