<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCPVControlTitanGrid</name>
    <message>
        <source>Opciones avanzadas</source>
        <translation>高级选项</translation>
    </message>
    <message>
        <source>No se ha podido imprimir %1</source>
        <translation>无法打印 %1</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>导出为 PDF</translation>
    </message>
    <message>
        <source>Pdf file (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>No se ha podido guardar la configuración</source>
        <translation>无法保存配置</translation>
    </message>
</context>
<context>
    <name>VCTitanGridModel</name>
    <message>
        <source>No se han podido leer las fichas de %1</source>
        <translation>无法读取 %1 的记录</translation>
    </message>
    <message>
        <source>ordenar</source>
        <translation>排序</translation>
    </message>
    <message>
        <source>filtrar</source>
        <translation>筛选</translation>
    </message>
    <message>
        <source>acumular</source>
        <translation>合计</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Preparando %1</source>
        <translation>正在准备%1</translation>
    </message>
    <message>
        <source>Realizando %1...</source>
        <translation>正在执行%1...</translation>
    </message>
</context>
</TS>
