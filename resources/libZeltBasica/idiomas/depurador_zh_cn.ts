<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCScriptEngineDebugger</name>
    <message>
        <source>Depurador de javascript</source>
        <translation>JavaScript 调试器</translation>
    </message>
    <message>
        <source>&amp;Añadir expresión</source>
        <translation>添加表达式(&amp;A)</translation>
    </message>
    <message>
        <source>&amp;Eliminar expresión</source>
        <translation>删除表达式(&amp;R)</translation>
    </message>
    <message>
        <source>Expresión</source>
        <translation>表达式</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
    </message>
    <message>
        <source>Expresiones</source>
        <translation>表达式</translation>
    </message>
    <message>
        <source>Error en script: %1, %2</source>
        <translation>脚本错误：%1，%2</translation>
    </message>
</context>
</TS>
