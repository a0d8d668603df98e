<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCProcesador</name>
    <message>
        <source>Debug Assert. No se cumple la condición: %1</source>
        <translation>调试断言：条件不成立：%1</translation>
    </message>
    <message>
        <source>El comando de instrucción no se ejecuta en este contexto: %1</source>
        <translation>该指令不能在此环境中执行：%1</translation>
    </message>
    <message>
        <source>El proceso %1 se llama a sí mismo sin fin</source>
        <translation>过程 %1 无休止地调用自身</translation>
    </message>
    <message>
        <source>Introducir dato</source>
        <translation>输入数据</translation>
    </message>
    <message>
        <source>La transacción %1 ha sido deshecha</source>
        <translation>事务 %1 已撤销</translation>
    </message>
    <message>
        <source>Los procesos en JavaScript no se pueden ejecutar en este programa</source>
        <translation>此程序无法执行 JavaScript 过程</translation>
    </message>
    <message>
        <source>Motivo: %1</source>
        <translation>原因：%1</translation>
    </message>
    <message>
        <source>Seleccionar directorio</source>
        <translation>选择文件夹</translation>
    </message>
    <message>
        <source>Seleccionar fichero</source>
        <translation>选择文件</translation>
    </message>
    <message>
        <source>Transacción deshecha</source>
        <translation>事务已撤销</translation>
    </message>
    <message>
        <source>fichas ocupadas por otra transacción</source>
        <translation>记录被另一个事务占用</translation>
    </message>
    <message>
        <source>¿Reintentar?</source>
        <translation>是否重试？</translation>
    </message>
</context>
<context>
    <name>VCProcesadorLista</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Filtrando %1 %2...</source>
        <translation>正在筛选 %1 %2...</translation>
    </message>
    <message>
        <source>Ordenando %1 %2...</source>
        <translation>正在排序 %1 %2...</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>总和</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>平均值</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>最小值</translation>
    </message>
</context>
</TS>
