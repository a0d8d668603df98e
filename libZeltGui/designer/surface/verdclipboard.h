#pragma once
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"
#include "report/items/veradizoitem.h"
#include <QSet>
#include <memory>

class VERadizoLabelItem;
class VERDSectionScene;

// The designer's own clipboard is a report document whose root holds one element "copy" with the items.
class VERDXMLCopyWriter : public VERadizoXMLWriter
{
public:
    VERDXMLCopyWriter(VERadizoSection *section, QString *target) : VERadizoXMLWriter(target), m_section(section) { }

    void writeReport() override;
    void writeItems(VERadizoSection *section) override; // the selected ones

private:
    VERadizoSection *m_section;
};

// One item, as it stands.
class VERDXMLItemWriter : public VERadizoXMLWriter
{
public:
    VERDXMLItemWriter(VERadizoItem *item, QString *target) : VERadizoXMLWriter(target), m_item(item) { }

    void writeReport() override;

private:
    VERadizoItem *m_item;
};

// Reads back what these writers have written, whatever language the designer shows.
class VERDXMLPieceReader : public VERadizoXMLReader
{
public:
    void init() override { }
    QString languageOfPlainText() const override { return QStringLiteral("00"); }
};

class VERDXMLItemReader : public VERDXMLPieceReader
{
public:
    std::unique_ptr<VERadizoItem> takeItem() { return std::move(m_item); }

    void readReport() override;
    void addItem(VERadizoItem *item, VERadizoSection *) override { m_item.reset(item); }

private:
    std::unique_ptr<VERadizoItem> m_item;
};

// Each item read is an insertion on the undo stack: with a new id, one grid step away, and selected.
class VERDXMLCopyReader : public VERDXMLPieceReader
{
public:
    explicit VERDXMLCopyReader(VERDSectionScene *scene) : m_scene(scene) { }

    void readReport() override;
    void afterReadItem(VERadizoItem *item) override;
    void addItem(VERadizoItem *item, VERadizoSection *) override;
    void afterAddItem(VERadizoItem *item) override;

private:
    void takeForeignText(VERadizoLabelItem *label);

    VERDSectionScene *m_scene;
    QSet<QString> m_usedIds;
};
